import Constants from 'expo-constants';

export const isV2 = () => false;

/** The server knows phones only. */
export const system: 'android' | 'ios' = 'android';

export const appVersion = Constants.expoConfig?.version ?? '';
