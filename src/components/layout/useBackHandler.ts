import { useIsFocused } from '@react-navigation/native';

import { useBackButton } from '@/core/platform/backButton';

/** While its screen is shown, the device's back button asks `handler` first; true means that it is dealt with. */
export const useBackHandler = (handler: () => boolean) => useBackButton(useIsFocused(), handler);
