import { applicationId } from 'expo-application';

/** The second edition of the app shows some more entries. */
export const isV2 = () => applicationId === 'com.kestrix.digital.app';
