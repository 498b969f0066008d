import { applicationId } from 'expo-application';
import { Platform } from 'react-native';

/** The second edition of the app shows some more entries. */
export const isV2 = () => applicationId === 'com.kestrix.digital.app';

/** The system's name as the server knows it. */
export const system = Platform.OS === 'ios' ? 'ios' : 'android';
