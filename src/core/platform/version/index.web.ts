import Constants from 'expo-constants';

export const appVersion = Constants.expoConfig?.version ?? '';
