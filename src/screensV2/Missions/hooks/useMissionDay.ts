import { type RefObject, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import type { BottomSheetHandle } from '@/components/sheets/BottomSheet';
import { showAlert, showError } from '@/core/feedback';
import { openScreen } from '@/core/navigation';
import { useLeave } from '@/core/pages/useLeave';
import { useRecord } from '@/core/pages/useRecord';
import type { MissionSchedule, ScheduleAction } from '@/core/records/mission';
import { call, succeeded } from '@/core/server';
import { useOnce } from '@/core/turns/useOnce';
import { lacksRequiredAnswer, saveAnswers } from '@/screensV2/Questions';

import { completeDay, markWatched, missionDetail, tickAction } from '../api';
import { celebrate } from '../celebrate';
import { useCompletedDays } from '../changes';
import { complete } from '../complete';
import { afterQuestionsOf, answersOf, isTicked, makeAPIData, tickOf, validate, type Written } from '../day';
import { type MissionDialogsHandle, offerUnlock } from '../parts/MissionDialogs';
import type { MissionDetailReply } from '../records';
import { useStart } from './useStart';
import { useWritten } from './useWritten';

type Options = {
  missionId: string;
  /** The mission's first day, unless said otherwise. */
  scheduleId?: string;
  dialogs: RefObject<MissionDialogsHandle | null>;
  sheet: RefObject<BottomSheetHandle | null>;
};

/** One day of a mission: what the server knows of it, what the member writes, and the steps that hand it in. */
export function useMissionDay({ missionId, scheduleId, dialogs, sheet }: Options) {
  const { record, state, current, reload, refresh, recheck, change } = useRecord(missionDetail, missionId);
  const dayIn = (detail?: MissionDetailReply) =>
    detail?.mission_schedules?.find(({ _id }) => !scheduleId || _id === scheduleId);
  const { mission } = record ?? {};
  const day = dayIn(record);
  const isQuest = mission?.type === 'quest';

  const { written, unsent, write, latest, isAtRisk } = useWritten(day);
  const isWatched = useRef(false);
  const ticks = useRef<Promise<unknown>>(Promise.resolve());
  const [ticking, setTicking] = useState<string[]>([]);
  const { running, once } = useOnce<'complete'>();
  const leave = useLeave();
  const { isStarting, startMissionAPI } = useStart({ from: 'day', onStarted: reload, onFailed: recheck });

  const changeDays = (edit: (day: MissionSchedule) => MissionSchedule) =>
    change(now => ({ ...now, mission_schedules: now.mission_schedules?.map(edit) }));
  const changeDay = (id: string, edit: (day: MissionSchedule) => MissionSchedule) =>
    changeDays(one => (one._id === id ? edit(one) : one));
  /** Shows a day as the server has it now that this was handed in, and the others as they stand after it. */
  const markCompleted = (now: MissionSchedule, work: Written, after: MissionSchedule[] = []) => {
    const { general_note, kestrix_diary_action: diary } = makeAPIData(now, work);
    const done = now.completed_allowed_actions?.filter(({ _id }) => _id !== diary?._id) ?? [];
    const completed = {
      schedule_status: 'completed',
      general_note,
      schedule_question_replies: answersOf(now, work),
      completed_allowed_actions: diary ? [...done, diary] : done,
    };
    changeDays(one =>
      one._id === now._id ? { ...one, ...completed } : (after.find(({ _id }) => _id === one._id) ?? one),
    );
  };
  useCompletedDays(id => {
    const now = dayIn(current());
    if (now?._id === id) markCompleted(now, latest());
  });

  const setVideoWatch = async () => {
    if (isQuest || !day) return;
    isWatched.current = true;
    const reply = await call(markWatched, day._id);
    if (succeeded(reply)) changeDay(day._id, now => ({ ...now, content_watched: true }));
  };

  /** One after the other: each reply lists all that is done by then. */
  const toggleAnswer = async (action: ScheduleAction) => {
    if (!day) return;
    const tick = tickOf(day, action, latest());
    if (!tick) return dialogs.current?.inform('Please fill all intentions');
    setTicking(now => [...now, action._id]);
    const isDone = () => isTicked(dayIn(current()) ?? day, action);
    const sent = ticks.current.then(async () => {
      const wasDone = isDone();
      const reply = await call(tickAction, { action: tick, mission_schedule_id: day._id });
      if (succeeded(reply))
        changeDay(day._id, now => ({ ...now, completed_allowed_actions: reply.allowed_actions ?? [] }));
      else {
        // Its answer may have got lost: the next press would take it back
        await recheck();
        if (isDone() === wasDone) showError(reply);
      }
      setTicking(now => now.filter(id => id !== action._id));
    });
    ticks.current = sent;
    await sent;
  };

  /** Saves the answers to the day's own questions; false when that failed. */
  const API_SUBMIT_ANSWERS = async (now: MissionSchedule, work: Written) => {
    const questions = now.schedule_questions ?? [];
    if (questions.length === 0) return true;
    const answers = answersOf(now, work);
    if (lacksRequiredAnswer(questions, answers)) {
      showAlert('Error', 'Please answer all required questions');
      return false;
    }
    const reply = await call(saveAnswers, {
      created_for: 'mission',
      created_for_id: missionId,
      other_module_id: now._id,
      question_answer_array: answers,
    });
    if (!succeeded(reply)) showError(reply);
    return succeeded(reply);
  };

  const completeTodayScedule = async (now: MissionSchedule, work: Written) => {
    if (!mission) return;
    const ending = await complete(mission, now, () =>
      call(completeDay, { dayId: now._id, work: makeAPIData(now, work) }),
    );
    if (ending.is === 'refused') showError(ending.reply);
    // Whoever has gone elsewhere meanwhile hears of it when they come back
    else leave(() => celebrate({ mission, day: now, reply: ending.reply, sheet: sheet.current }));
    if (ending.is === 'refused' || ending.isFound) await recheck();
    else markCompleted(now, work, ending.reply.mission_schedules);
  };

  const onQuestionsScreen = (disabled: boolean) => {
    const now = dayIn(current());
    if (!mission || !now) return;
    const body = makeAPIData(now, latest());
    openScreen('missionScheduleQuestionsScreen', { mission, schedule: now, disabled, body });
  };

  const onComplete = () =>
    once('complete', async () => {
      await ticks.current;
      const now = dayIn(current());
      if (!now) return;
      const work = latest();
      const problem = validate(now, work, { isQuest, isWatched: isWatched.current });
      if (problem) return dialogs.current?.inform(problem);
      Keyboard.dismiss();
      if (!(await API_SUBMIT_ANSWERS(now, work))) return;
      if (afterQuestionsOf(now).length > 0) onQuestionsScreen(false);
      else await completeTodayScedule(now, work);
    });

  return {
    detail: record,
    state,
    isStarting,
    isCompleting: running !== undefined,
    ticking,
    mission,
    isQuest,
    day,
    written,
    unsent,
    write,
    isAtRisk,
    reload,
    refresh,
    unlock: () => day && offerUnlock(dialogs.current, mission, day),
    startMission: () => record && startMissionAPI(record),
    setVideoWatch,
    toggleAnswer,
    onComplete,
    onQuestionsScreen,
  };
}

export type MissionDay = ReturnType<typeof useMissionDay>;
