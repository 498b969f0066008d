import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, the device's back button asks `onBack` first; true means that it is dealt with. */
export function useBackButton(isActive: boolean, onBack: () => boolean) {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => back());
    return () => subscription.remove();
  }, [isActive]);
}
