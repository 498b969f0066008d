import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { Platform } from 'react-native';

const hide = () => void hideAsync().catch(() => {});

preventAutoHideAsync().catch(() => {});
// Should the first screen fail, the member has to see what it says
setTimeout(hide, 8000);

/** Takes the system's launch picture away; Android needs a moment to draw what lies beneath it. */
export function hideLaunchScreen() {
  const timer = setTimeout(hide, Platform.OS === 'android' ? 100 : 0);
  return () => clearTimeout(timer);
}
