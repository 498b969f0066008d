import { dayAfter, todayOfMember } from '@/core/time/days';

import { openProgramme, selectVideo } from './lessonRules';
import type { DashboardLesson } from './records';

const lesson = (_id: string, access_after_days: number): DashboardLesson => ({
  _id,
  lesson_slug: _id,
  program: [{ _id: 'calm' }],
  access_after_days,
  landing_lesson_video_url: _id,
});

test.each([
  // the programme's end from today, days after it of each lesson, which are open, what is featured
  [-10, [0, 5], [false, false], 'programme'],
  [0, [0, 1], [true, true], 'programme'],
  [0, [5, 2, 5], [true, true, true], 'lesson-2'],
  [-3, [5, 1], [true, false], 'lesson-0'],
])('a programme that ends in %d days, its lessons open %j days longer', (end, days, areOpen, featured) => {
  const lessons = days.map((day, i) => lesson(`lesson-${i}`, day));
  const programme = {
    _id: 'calm',
    program_slug: 'calm',
    program_expiry_date: dayAfter(todayOfMember(), end),
    landing_lesson_video_url: 'programme',
  };
  const data = { lessons, program_list: [programme] };
  expect(lessons.map(one => openProgramme(data, one) !== undefined)).toEqual(areOpen);
  expect(selectVideo(data)).toEqual({ video: featured });
});
