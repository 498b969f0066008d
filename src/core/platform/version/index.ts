import { nativeApplicationVersion } from 'expo-application';

/** The version that is installed. */
export const appVersion = nativeApplicationVersion ?? '';
