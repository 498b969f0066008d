import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** While active, the device's back button asks `onBack` first; true means that it is dealt with. */
export function useBackButton(isActive: boolean, onBack: () => boolean) {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => latest.current());
    return () => subscription.remove();
  }, [isActive]);
}
