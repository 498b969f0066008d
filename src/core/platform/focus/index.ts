import { Platform } from 'react-native';

import type { UseCovered, UseDialogFocus } from './types';

export const useCovered: UseCovered = isCovered => ({
  importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
});

/** Phones move their own focus into what is modal. On several views at once this would hide each from the others. */
export const useDialogFocus: UseDialogFocus = isOpen => ({
  accessibilityViewIsModal: isOpen && Platform.OS === 'ios',
});
