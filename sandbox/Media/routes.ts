import { flag, oneOf, text } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { records } from '../server/world.ts';

type Progress = { video_duration: string; total_video_duration: string; is_complete: boolean };

/** How far the members have watched, by member and record: the pages of these records give it back. */
const watched = records(() => new Map<string, Progress>());

export const progressOf = (world: Parameters<typeof watched>[0], memberId: string, recordId: string) =>
  watched(world).get(`${memberId}/${recordId}`);

const kinds = [
  'program',
  'program_section',
  'program_pillars',
  'lesson',
  'program_recording',
  'lesson_recording',
  'study_section_recording',
];

member(
  'POST',
  'api/member/activity/video_activity',
  {
    body: {
      is_complete: flag,
      recording_id: text,
      total_video_duration: text,
      type: oneOf(...kinds),
      video_duration: text,
    },
  },
  ({ world, member: self, body }) => {
    const { recording_id: id, ...progress } = body as Progress & { recording_id: string };
    if (!(Number(progress.video_duration) >= 0)) throw new Refusal(422, '"video_duration" is no time');
    watched(world).set(`${self._id}/${id}`, progress);
  },
);

/** What a page that shows a record's video reads of it; for the samples, which have no feature of their own. */
member('GET', 'api/gallery/record/:id', {}, ({ world, member: self, params }) => ({
  record: progressOf(world, self._id, params['id'] ?? '') ?? {},
}));
