import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { Platform } from 'react-native';

preventAutoHideAsync().catch(() => {});

/** Takes the system's launch picture away; Android needs a moment to draw what lies beneath it. */
export function hideLaunchScreen() {
  const hide = () => void hideAsync().catch(() => {});
  const timer = setTimeout(hide, Platform.OS === 'android' ? 100 : 0);
  return () => clearTimeout(timer);
}
