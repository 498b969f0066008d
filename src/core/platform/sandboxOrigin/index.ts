import Constants from 'expo-constants';

/** Where the stand-in server runs: on a phone "localhost" is the phone itself, so it is the machine that serves the app. */
export function sandboxOrigin() {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4000}`;
}
