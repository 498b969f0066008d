import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { BoxView } from '@/components/layout/boxes';
import { ConfirmModal, type ConfirmModalHandle } from '@/components/sheets/ConfirmModal';
import { DialogFrame } from '@/components/sheets/InfoModal';
import { Sheet } from '@/components/sheets/Sheet';
import { useLayer } from '@/components/sheets/useLayer';
import { CustomLoader } from '@/components/states/CustomLoader';
import { showError } from '@/core/feedback';
import { call, succeeded } from '@/core/server';
import { refreshSession } from '@/core/session/refreshSession';
import { colors } from '@/core/theme';
import { useOnce } from '@/core/turns/useOnce';

import { missionDetail, unlockDay } from '../api';
import { isLocked } from '../day';

export type UnlockOptions = {
  /** HTML. */
  title?: string;
  btn1Text?: string;
  /** What the first button leads to; without it the dialog unlocks the day itself. */
  btn1OnPress?: () => void;
  btn2Text?: string;
  /** The day. */
  _id?: string;
  /** Its mission, which knows of an unlock whose answer was lost. */
  missionId?: string;
  /** The day, or the mission that is to start. */
  obj?: { coins_to_unlock?: number };
  /** What the member keeps after the unlock. */
  coinsLeft?: number;
};

export type ScheduleUnlockModalHandle = { openModal: (options: UnlockOptions) => void };
type Props = { ref?: Ref<ScheduleUnlockModalHandle>; unlockSchedule?: (dayId: string) => unknown };

/** Asks for a step that may cost coins: a day is unlocked here, a mission's start goes on with its screen. */
export function ScheduleUnlockModal({ ref, unlockSchedule }: Props) {
  const layer = useLayer();
  const confirm = useRef<ConfirmModalHandle>(null);
  const { running, once } = useOnce<'unlock'>();

  const startSchdule = ({ _id: dayId = '', missionId }: UnlockOptions) =>
    once('unlock', async () => {
      const reply = await call(unlockDay, dayId);
      const isOpen = succeeded(reply) || (await isOpenNow(dayId, missionId));
      if (isOpen) void refreshSession();
      else showError(reply);
      // The screen shows what has become of the day: also when nobody can say whether it is open, or when it is gone
      const isChanged = isOpen || ['ERR_NETWORK', 404, 409].includes(reply.code);
      if (isChanged) setTimeout(() => unlockSchedule?.(dayId), 400);
    });
  const unlock = (options: UnlockOptions) => {
    const { obj, coinsLeft = 0 } = options;
    if (!((obj?.coins_to_unlock ?? 0) > 0)) return void startSchdule(options);
    const question =
      coinsLeft < 0
        ? "You don't have enough coins to unlock this schedule"
        : `Unlocking this Schedule will leave you with a remaining balance of ${coinsLeft} coins. Are you sure you want to proceed?`;
    confirm.current?.openModal(question, '', false, () => void startSchdule(options));
  };

  useImperativeHandle(ref, () => ({
    openModal: options => {
      const { title, btn1Text, btn1OnPress, btn2Text } = options;
      let isAnswered = false;
      const onSubmitPress = () => {
        if (isAnswered) return;
        isAnswered = true;
        layer.close();
        if (btn1OnPress) setTimeout(btn1OnPress, 400);
        else setTimeout(() => unlock(options), 500);
      };
      layer.open(
        close => (
          <DialogFrame onClose={close}>
            <BoxView style={styles.box}>
              <HeadingWebview html={title} />
              <NewGradientButton title={btn1Text || 'UNLOCK'} onPress={onSubmitPress} />
              <NewOutlinedButton
                title={btn2Text || 'CANCEL'}
                outlineColor={colors.white}
                marginTop={5}
                onPress={close}
              />
            </BoxView>
          </DialogFrame>
        ),
        { place: 'centre', animation: 'zoom', duration: 300, isDismissible: false, label: 'Unlock' },
      );
    },
  }));
  return (
    <>
      <ConfirmModal ref={confirm} />
      <Sheet
        isVisible={running !== undefined}
        place="free"
        animation="fade"
        isDismissible={false}
        label="Unlocking"
      >
        <CustomLoader />
      </Sheet>
    </>
  );
}

/** Whether a day is open, though its unlock seems to have failed. */
async function isOpenNow(dayId: string, missionId?: string) {
  if (!missionId) return false;
  const now = await call(missionDetail, missionId);
  return succeeded(now) && !!now.mission_schedules?.some(day => day._id === dayId && !isLocked(day));
}

const styles = StyleSheet.create({ box: { padding: 15 } });
