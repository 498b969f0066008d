import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { showAlert, showError } from '@/core/feedback';
import { draftOf } from '@/core/forms/drafts';
import { pushScreen } from '@/core/navigation';
import { useHeld } from '@/core/pages/useHeld';
import type { LocalFile } from '@/core/platform/upload';
import { call, succeeded } from '@/core/server';
import { inTurn } from '@/core/turns/turns';

import {
  type AnswerChange,
  answerQuestion,
  answersIn,
  answerTo,
  emptyAnswer,
  isSameAnswer,
  lacksRequiredAnswer,
  withAnswer,
  withoutDocument,
} from '../answers';
import { attachFile, loadQuestions, saveAnswer, saveAnswers } from '../api';
import type {
  QuestionnaireAnswer,
  QuestionnaireMode,
  QuestionnaireQuestion,
  QuestionnaireReply,
} from '../records';

export type QuestionnaireOptions = {
  from?: QuestionnaireMode;
  /** The owner: a mission, a lesson, a video; empty for the member's own questionnaires. */
  Id?: string;
  /** The day of the mission. */
  other_module_id?: string;
  /** Asks for the member's own questions. */
  user?: boolean;
  /** A questionnaire that the host holds already: nothing is loaded. */
  questions?: QuestionnaireQuestion[];
  questionsReplies?: QuestionnaireAnswer[];
  /** Nothing can be answered or saved. */
  disable?: boolean;
  setTitle?: (title: string) => void;
  /** Tells a mission's page that its save has begun, and that it has failed. */
  setLoader?: (isBusy: boolean) => void;
  /** Called in place of a message once all answers of a mission are saved. */
  onAnswerSubmit?: () => void;
};

type Held = {
  state: 'loading' | 'ready' | 'failed';
  /** What the server sent, apart from the answers. */
  reply?: QuestionnaireReply & { questionnaire: QuestionnaireQuestion[] };
  answers: readonly QuestionnaireAnswer[];
  /** The questions whose answers the server does not have yet, whose answers are on their way, ... */
  unsaved: readonly string[];
  saving: readonly string[];
  /** ... and whose pictures are. */
  uploading: readonly string[];
  /** A save of all answers, or of the whole questionnaire as completed. */
  running?: 'submit' | 'complete';
};

const without = (ids: readonly string[], ...gone: string[]) => ids.filter(id => !gone.includes(id));

export type Questionnaire = ReturnType<typeof useQuestionnaire>;

/**
 * One questionnaire: its questions, the answers as the member edits them, and their way to the server. What is not
 * saved yet stays on the device as a draft.
 */
export function useQuestionnaire(options: QuestionnaireOptions) {
  const { from, Id = '', other_module_id, user = false, questions, disable = false } = options;
  const owner = { created_for: from, created_for_id: Id };
  const isMission = from === 'mission' || from === 'mission_onboarding';
  const [draft] = useState(() =>
    draftOf<readonly QuestionnaireAnswer[]>(`questions/${from}/${Id}/${other_module_id ?? ''}`),
  );
  const [drawn, held] = useHeld<Held>(() => ({
    state: questions ? 'ready' : 'loading',
    reply: questions && { questionnaire: questions },
    answers: answersIn(options.questionsReplies),
    unsaved: [],
    saving: [],
    uploading: [],
  }));
  const isThere = useRef(true);
  /** The pictures on their way; each tells in the end whether it has arrived. */
  const uploads = useRef(new Set<Promise<boolean>>());
  // One save after another: an older answer must not arrive after a newer one
  const own = useId();

  const load = async () => {
    held.change({ state: 'loading' });
    const reply = await loadQuestions({ ...owner, other_module_id }, user);
    const kept = disable ? [] : ((await draft.read()) ?? []);
    if (!isThere.current) return;
    if (!succeeded(reply)) {
      held.change({ state: held.now().reply ? 'ready' : 'failed' });
      return showError(reply);
    }
    const { questionnaire = [], questionnaire_replies: saved } = reply;
    const known = answersIn(saved);
    const drafts = kept.filter(
      answer => answerTo(questionnaire, answer) && !isSameAnswer(answer, answerTo(known, answer)),
    );
    held.change({
      state: 'ready',
      reply: { ...reply, questionnaire },
      answers: drafts.reduce<readonly QuestionnaireAnswer[]>(withAnswer, known),
      unsaved: drafts.map(answer => answer._id),
    });
    if (reply.title) options.setTitle?.(reply.title);
  };

  const start = useEffectEvent(() => {
    if (!questions) void load();
  });
  useEffect(() => {
    isThere.current = true;
    start();
    return () => {
      isThere.current = false;
      Keyboard.dismiss();
    };
  }, []);

  const change = ({ _id }: QuestionnaireQuestion, answers: readonly QuestionnaireAnswer[]) => {
    const unsaved = [...without(held.now().unsaved, _id), _id];
    held.change({ answers, unsaved });
    draft.keep(answers.filter(answer => unsaved.includes(answer._id)));
  };
  const answer = (question: QuestionnaireQuestion, given: AnswerChange) => {
    if (!disable) change(question, answerQuestion(held.now().answers, question, given));
  };

  /** An answer that was changed while it was on its way is still to be saved. */
  const settle = async (sent: readonly QuestionnaireAnswer[], reply: Partial<QuestionnaireReply> = {}) => {
    const { answers, unsaved, reply: loaded } = held.now();
    const arrived = sent.filter(one => answerTo(answers, one) === one).map(one => one._id);
    held.change({
      unsaved: without(unsaved, ...arrived),
      reply: loaded && { ...loaded, last_submit_date: { updatedAt: new Date().toISOString() }, ...reply },
    });
    const kept = (await draft.read()) ?? [];
    const left = kept.filter(one => !isSameAnswer(one, answerTo(sent, one)));
    draft.keep(left.length > 0 ? left : undefined);
  };

  /** Shows the questionnaire's own words of thanks, where it has some. */
  const thank = (message: string) => {
    const { question_configration: texts, title = '' } = held.now().reply ?? {};
    const content = texts?.is_show_thank_you_page === true && texts.thank_you_page_description;
    if (content && isThere.current) pushScreen('genericQuestionsThanksScreen', { title, content });
    else showAlert(message || 'Saved');
  };

  const saveOne = async (question: QuestionnaireQuestion) => {
    const { _id } = question;
    if (held.now().saving.includes(_id)) return;
    const sent = answerTo(held.now().answers, question) ?? emptyAnswer(question);
    held.change({ saving: [...held.now().saving, _id] });
    const reply = await inTurn(own, () => call(saveAnswer, { ...owner, question_answer_object: sent }));
    Keyboard.dismiss();
    held.change({ saving: without(held.now().saving, _id) });
    if (!succeeded(reply)) return showError(reply);
    await settle([sent]);
    thank(reply.message);
  };

  /** Sends all answers, once their pictures are there; nothing when that has failed, which the member has read then. */
  const sendAll = async (running: 'submit' | 'complete') => {
    const pictures = await Promise.all(uploads.current);
    if (pictures.includes(false)) return undefined;
    const { answers, reply: loaded } = held.now();
    if (lacksRequiredAnswer(loaded?.questionnaire ?? [], answers)) {
      showAlert('Error', 'Please answer all required questions');
      return undefined;
    }
    const reply = await inTurn(own, () =>
      call(saveAnswers, {
        ...owner,
        other_module_id,
        question_answer_array: [...answers],
        self_image_status: running === 'complete' ? 'completed' : undefined,
      }),
    );
    if (!succeeded(reply)) {
      showError(reply);
      return undefined;
    }
    const completed = { self_image_status: 'completed', self_image_completed_date: new Date().toISOString() };
    await settle(answers, running === 'complete' ? completed : {});
    return reply;
  };

  const saveAll = async (running: 'submit' | 'complete') => {
    if (!held.now().reply || held.now().running || disable) return;
    Keyboard.dismiss();
    if (isMission) options.setLoader?.(true);
    held.change({ running });
    const saved = await sendAll(running);
    held.change({ running: undefined });
    if (!saved) return options.setLoader?.(false);
    if (!isMission) return thank(saved.message);
    if (isThere.current) options.onAnswerSubmit?.();
  };

  /** Stores a picture and puts it into the answer; false when it could not be stored. */
  const upload = async (question: QuestionnaireQuestion, file: LocalFile) => {
    held.change({ uploading: [...held.now().uploading, question._id] });
    const reply = await call(attachFile, { file });
    held.change({ uploading: without(held.now().uploading, question._id) });
    const isWanted = isThere.current || held.now().running;
    const document_url = succeeded(reply) && reply.image_path;
    if (isWanted && document_url) answer(question, { document_url });
    else if (isWanted) showError({ ...reply, message: 'Something went wrong\nPlease try again!' });
    return Boolean(document_url);
  };
  const attach = async (question: QuestionnaireQuestion, file: LocalFile) => {
    const isStored = upload(question, file);
    uploads.current.add(isStored);
    await isStored;
    uploads.current.delete(isStored);
  };

  const detach = (question: QuestionnaireQuestion) =>
    change(question, withoutDocument(held.now().answers, question));

  return {
    ...drawn,
    isMission,
    load,
    saveAll,
    /** What can be done to a single question. */
    actions: { answer, attach, detach, saveOne },
  };
}

export type Progress = 'saved' | 'unsaved' | 'uploading' | 'saving';

/** How far the answer to a question has come. */
export function progressOf({ saving, uploading, unsaved }: Questionnaire, id: string): Progress {
  if (saving.includes(id)) return 'saving';
  if (uploading.includes(id)) return 'uploading';
  return unsaved.includes(id) ? 'unsaved' : 'saved';
}
