import { type Ref, useImperativeHandle, useRef } from 'react';

import { ConfirmModal, type ConfirmModalHandle } from '@/components/sheets/ConfirmModal';
import { InfoModal, type InfoModalHandle } from '@/components/sheets/InfoModal';
import type { MissionRecord, MissionSchedule } from '@/core/records/mission';
import { refreshSession } from '@/core/session/refreshSession';
import { getState } from '@/core/store';
import { fillPlaces } from '@/core/text';

import { isAhead, momentText } from '../dates';
import {
  ScheduleUnlockModal,
  type ScheduleUnlockModalHandle,
  type UnlockOptions,
} from './ScheduleUnlockModal';

export type MissionDialogsHandle = {
  inform: (text?: string, isHtml?: boolean) => void;
  ask: (question: string, onYes: () => void, subText?: string) => void;
  offerUnlock: (options: UnlockOptions) => void;
};
type Props = { ref?: Ref<MissionDialogsHandle>; onUnlocked?: (dayId: string) => unknown };

/** What the screens of a mission have to say and to ask. */
export function MissionDialogs({ ref, onUnlocked }: Props) {
  const info = useRef<InfoModalHandle>(null);
  const confirm = useRef<ConfirmModalHandle>(null);
  const unlock = useRef<ScheduleUnlockModalHandle>(null);
  useImperativeHandle(ref, () => ({
    inform: (text, isHtml) => info.current?.openModal(text, '', isHtml),
    ask: (question, onYes, subText) => confirm.current?.openModal(question, subText, false, onYes),
    offerUnlock: options => unlock.current?.openModal(options),
  }));
  return (
    <>
      <InfoModal ref={info} />
      <ConfirmModal ref={confirm} />
      <ScheduleUnlockModal ref={unlock} unlockSchedule={onUnlocked} />
    </>
  );
}

/** What the member holds: asked for anew when it seems too little, since coins are earned elsewhere, too. */
async function coinsFor(price: number) {
  const held = () => getState().member?.coins_count ?? 0;
  if (held() < price) await refreshSession();
  return held();
}

/** Tells when a locked day can be opened, or what that costs: the dialog then unlocks it. */
export async function offerUnlock(
  dialogs: MissionDialogsHandle | null,
  mission: MissionRecord | undefined,
  day: MissionSchedule,
) {
  if (mission?.mission_status === 'not_started') return dialogs?.inform('Please start the Mission first');
  if (isAhead(day.started_at))
    return dialogs?.inform(`You can't unlock it before ${momentText(day.started_at)}`);
  const { content_settings: texts = {}, coins_to_unlock = 0 } = day;
  const coins_count = await coinsFor(coins_to_unlock);
  const community_level = getState().member?.community_level;
  dialogs?.offerUnlock({
    title: fillPlaces(texts.unlock_detail_description, { community_level, coins_count }),
    btn1Text: fillPlaces(texts.unlock_button_text, { unlock_coins: coins_to_unlock }),
    btn2Text: texts.unlock_cancel_button_text,
    _id: day._id,
    missionId: mission?._id,
    obj: day,
    coinsLeft: coins_count - coins_to_unlock,
  });
}

const notEnough = "You don't have enough coins to start this mission";

/**
 * Tells what a start costs and what it leaves, and goes on when the member agrees. Where a member may ask in spite of
 * too few coins, the server decides.
 */
export function offerStart(
  dialogs: MissionDialogsHandle | null,
  mission: MissionRecord,
  onAgreed: () => void,
  mayBeShort = false,
) {
  const { content_settings: texts = {}, coins_to_unlock: price = 0 } = mission;
  const confirm = async () => {
    const remaining = (await coinsFor(price)) - price;
    const question = `Starting this Mission will leave you with a remaining balance of ${remaining} coins. Are you sure you want to proceed`;
    if (remaining >= 0) dialogs?.ask(question, onAgreed);
    else if (mayBeShort) dialogs?.ask(notEnough, onAgreed);
    else dialogs?.inform(notEnough);
  };
  const missionUnlockConfirmation = () => {
    if (price <= 0) onAgreed();
    else setTimeout(() => void confirm(), 500);
  };
  dialogs?.offerUnlock({
    title: fillPlaces(texts.start_mission_description, { unlock_coins: price }),
    btn1Text: texts.start_mission_button_text,
    btn1OnPress: missionUnlockConfirmation,
    btn2Text: texts.cancel_button_text,
    obj: mission,
  });
}
