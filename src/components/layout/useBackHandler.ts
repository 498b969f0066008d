import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useBackButton } from '@/core/platform/backButton';

/**
 * While its screen is shown, the device's back button asks `handler` first; true means that it is dealt with. The swipe
 * that goes back on iPhones can't ask: it works only while the screen `canSwipe`.
 */
export function useBackHandler(handler: () => boolean, canSwipe = false) {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: canSwipe });
  }, [navigation, canSwipe]);
  useBackButton(useIsFocused(), handler);
}
