import { firebaseEventsObj as events, firebaseEvents } from '@/core/analytics';
import type { MissionRecord } from '@/core/records/mission';
import { call, type Failure, type Reply, succeeded } from '@/core/server';
import { refreshSession } from '@/core/session/refreshSession';

import { missionDetail, type QuestPurchase, startAnsweredQuest, startMission, startQuest } from './api';
import { measure } from './measured';
import type { MissionDetailReply } from './records';

/** How a start ends. */
export type Start =
  /** The mission runs: by this request, or by an earlier one whose answer was lost. */
  | { is: 'started' }
  /** The quest was paid at a bank, which takes its time: it begins by itself once the money is there. */
  | { is: 'pending' }
  /** It does not run, and `reply` has the server's words. */
  | { is: 'refused'; reply: Failure }
  /** Nobody could say whether it runs. Starting it again does no harm. */
  | { is: 'unclear'; reply: Failure };

type Options = {
  /** Where it is started: a quest has another request on each of these. The earlier pages ask as a day does. */
  from?: 'page' | 'questions' | 'day';
  /** How a quest was bought; a free one needs nothing of it. */
  payment?: QuestPurchase;
};

/**
 * The one start of a mission or quest: every way into one ends here, also that of a payment. It asks the server, finds
 * out what holds when the answer leaves a doubt, and takes over the member's new balance. What the member sees of it is
 * the caller's part; `useStart` has it for the pages of a mission.
 */
export async function start(
  mission: MissionRecord,
  { from = 'page', payment }: Options = {},
): Promise<Start> {
  const reply = await send(mission, from, payment);
  const isAtBank = payment?.payment_method === 'fire';
  const standing = succeeded(reply) ? (isAtBank ? 'pending' : 'started') : await standingOf(mission._id);
  if (standing === 'started') void refreshSession();
  // Nobody is here to measure it when the bank's money arrives
  if (standing === 'started' || succeeded(reply)) void measureStart(mission, from, payment);
  if (standing === 'started' || standing === 'pending') return { is: standing };
  return { is: standing ? 'refused' : 'unclear', reply: reply as Failure };
}

function send({ _id, type }: MissionRecord, from: Options['from'], payment?: QuestPurchase) {
  if (type !== 'quest' || from === 'day') return call(startMission, _id);
  if (from === 'questions') return call(startAnsweredQuest, _id);
  return call(startQuest, { mission_id: _id, ...payment });
}

/** Whether the member is in a mission, by the server's present word; nothing when it can't be asked or does not tell. */
export const standingOf = async (missionId: string) => standingIn(await call(missionDetail, missionId));

export function standingIn(reply: Reply<MissionDetailReply>): 'toBegin' | 'pending' | 'started' | undefined {
  if (!succeeded(reply)) return undefined;
  if (reply.quest_payment_status === 'pending') return 'pending';
  const status = reply.mission_status ?? reply.mission?.mission_status;
  if (!status) return undefined;
  return isToBegin(status) ? 'toBegin' : 'started';
}

export const isToBegin = (status?: string) => status === 'not_started' || status === 'pending';

async function measureStart(mission: MissionRecord, from: Options['from'], payment?: QuestPurchase) {
  if (from === 'day') return;
  if (mission.type === 'quest' && from === 'page')
    await firebaseEvents({
      event: payment?.payment_method ? events.onQuestPurchasedPaid : events.onQuestPurchasedFree,
      replacementArr: [['{mission_title}', mission.title ?? '']],
    });
  await measure('started', mission);
}
