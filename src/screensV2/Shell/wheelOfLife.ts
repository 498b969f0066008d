import { showAlert } from '@/core/feedback';
import { resetTabs } from '@/core/navigation';

/** A member who owes the wheel of life can open nothing else: offers to lead there. */
export const askForWheelOfLife = (onProceed?: () => void) =>
  showAlert('Alert', 'Please complete question survey to unlock modules.', [
    { text: 'Cancel' },
    {
      text: 'Proceed',
      onPress: () => {
        onProceed?.();
        resetTabs('navigator_WOL');
      },
    },
  ]);
