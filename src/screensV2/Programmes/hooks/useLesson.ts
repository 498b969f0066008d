import { useEffect, useState } from 'react';

import { showAlert, showError } from '@/core/feedback';
import { goBack } from '@/core/navigation';
import { useRecord } from '@/core/pages/useRecord';
import { call, type Failure, succeeded } from '@/core/server';
import { useOnce } from '@/core/turns/useOnce';

import { countView, lesson, toggleCompletion } from '../api';
import { useFreshSound } from './useFreshSound';

/** The server's word for a lesson that can't be opened. */
const isRefused = ({ code }: Failure) => code === 400;

/** One lesson, and whether the member has completed it. */
export function useLesson(slug: string) {
  const [isClosed, setIsClosed] = useState(false);
  const page = useRecord(lesson, slug, {
    isOnce: true,
    onFailed: reply => {
      if (!isRefused(reply)) return;
      setIsClosed(true);
      showAlert('Alert', reply.message, [{ text: 'ok', onPress: goBack }]);
    },
  });
  useFreshSound(page.record !== undefined);
  const { running, once } = useOnce<'mark'>();
  useEffect(() => {
    void call(countView, slug);
  }, [slug]);

  const LessonCompletion = async (isCompleted: boolean) => {
    const reply = await call(toggleCompletion, slug);
    if (succeeded(reply))
      page.change(now => ({ ...now, lesson: { ...now.lesson, lesson_completion_status: isCompleted } }));
    else {
      // The same request turns it back: when only the answer was lost, a second press would undo the first
      await page.recheck();
      if (page.current()?.lesson.lesson_completion_status !== isCompleted) showError(reply, 'Alert');
    }
  };

  const isCompleted = page.record?.lesson.lesson_completion_status === true;
  return {
    ...page,
    slug,
    isClosed,
    isMarking: running !== undefined,
    isCompleted,
    /** Asks first. */
    toggleCompletion: () =>
      showAlert(
        'Alert',
        ` Are you sure you want to mark ${isCompleted ? 'incomplete' : 'complete'} this lesson?`,
        [
          { text: 'Cancel' },
          { text: 'OK', onPress: () => void once('mark', () => LessonCompletion(!isCompleted)) },
        ],
      ),
  };
}

export type LessonRecord = ReturnType<typeof useLesson>;
