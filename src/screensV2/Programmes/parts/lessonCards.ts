import { decodeHTML } from 'entities';

import type { Lesson } from '@/core/records/programme';

import { isLessonLocked } from '../lessonLock';
import type { Membership } from '../records';
import type { Card } from './CardList';

/** Whether a lesson says how long it is. */
export const hasLength = ({ lesson_duration }: Lesson) => !!lesson_duration && lesson_duration !== '00:00:00';

/** The lessons of a programme or a module; only open ones can be pressed. */
export const lessonCards = (
  lessons: Lesson[],
  programme: Membership | undefined,
  onOpen: (lesson: Lesson) => void,
): Card[] =>
  lessons.map(lesson => {
    const locked = isLessonLocked(lesson, programme);
    return {
      id: lesson._id,
      title: decodeHTML(lesson.title ?? ''),
      description: lesson.short_description,
      imageUrl: lesson.lesson_images?.thumbnail_3,
      duration: hasLength(lesson) ? lesson.lesson_duration : '',
      locked,
      lockString: lesson.lock_statement,
      onPress: locked ? undefined : () => onOpen(lesson),
    };
  });
