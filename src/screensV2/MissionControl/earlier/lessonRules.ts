import { dayAfter, todayOfMember } from '@/core/time/days';

import type { DashboardLesson, DashboardProgramme, EarlierData } from './records';

const programmeOf = ({ program_list = [] }: EarlierData, lesson?: DashboardLesson) =>
  program_list.find(({ _id }) => _id === lesson?.program?.[0]?._id);

/** The programme that the lessons belong to. */
export const getProgramTitle = (data: EarlierData) => programmeOf(data, data.lessons?.[0])?.title ?? '';

/** The day up to which a lesson is open: counted from the end of its programme. */
const lastDay = (lesson: DashboardLesson, { program_expiry_date: end }: DashboardProgramme) =>
  end ? dayAfter(end, lesson.access_after_days ?? 0) : '';

/** The programme of a lesson that is open today; nothing for one that is not. */
export function openProgramme(data: EarlierData, lesson: DashboardLesson) {
  const programme = programmeOf(data, lesson);
  return programme && lastDay(lesson, programme) >= todayOfMember() ? programme : undefined;
}

/** The film, or else the picture, above the lessons: of the one that is open longest, or of the programme. */
export function selectVideo(data: EarlierData): { video?: string; image?: string } {
  const { lessons = [] } = data;
  const programme = programmeOf(data, lessons[0]);
  if (!programme) return {};
  const [longest] = lessons
    .filter(lesson => lastDay(lesson, programme) > dayAfter(todayOfMember(), 1))
    .toReversed()
    .toSorted((one, other) => lastDay(other, programme).localeCompare(lastDay(one, programme)));
  const { landing_lesson_video_url: video, lesson_images } = longest ?? programme;
  return video ? { video } : { image: lesson_images?.thumbnail_1 };
}
