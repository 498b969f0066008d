import type { MissionSchedule } from '@/core/records/mission';

import { featuredSession } from './featured';

const mission = { _id: 'quest', video_url: 'quest.mp4', is_chat_enabled: true, show_day_on_dashboard: 'now' };
const session: MissionSchedule = {
  _id: 'now',
  video_url: 'now.mp4',
  embed_code: '<x>',
  is_chat_enabled: true,
};

test.each<[string, Partial<MissionSchedule>, object]>([
  ['an open session', {}, { _id: 'now', embed_code: '<x>', is_chat_enabled: true, isLocked: false }],
  ['one without a code', { embed_code: 'undefined' }, { embed_code: '', video_url: 'now.mp4' }],
  ['a locked one', { schedule_status: 'locked' }, { isLocked: true, is_chat_enabled: false, embed_code: '' }],
  ['a missed one', { allowed_status: 'missed' }, { isLocked: true, is_chat_enabled: false, embed_code: '' }],
  ['no session', { _id: 'later' }, { _id: 'quest', video_url: 'quest.mp4', isLocked: false }],
])('a quest shows %s', (_, change, shown) =>
  expect(featuredSession({ mission, mission_schedules: [{ ...session, ...change }] })).toMatchObject(shown),
);
