import type { PollOption, SurveyQuestion } from '../../src/screensV2/Feed/records.ts';
import { adminClock } from '../server/time.ts';
import type { World } from '../server/world.ts';
import type { Reaction, StoredComment, StoredPost } from './records.ts';
import { general, portals, type Written, type WrittenComment, wins } from './stories.ts';

const hour = 3_600_000;

/** Everything that has been written so far. The seed "empty" has nothing, "many" a year of it. */
export function seedPosts(seed: string, world: World): StoredPost[] {
  if (seed === 'empty') return [];
  const all = [...general, ...wins, ...portals];
  const written =
    seed === 'many'
      ? Array.from({ length: 500 }, (_, i): Written => {
          const post = general[i % general.length]!;
          return { ...post, id: `${post.id}-${i}`, age: i * 17, isPinned: false };
        })
      : all;
  return written
    .map((post, i) => store(post, i, world))
    .toSorted((a, b) => (a.createdAt! < b.createdAt! ? 1 : -1));
}

function store(written: Written, i: number, world: World): StoredPost {
  const { id, by, age, text = '', images = [], scope = ['general', ''], poll, survey, ...more } = written;
  const at = (hoursAgo: number) => adminClock(new Date(world.now().getTime() - hoursAgo * hour));
  const everybody = [...world.members.keys()];
  /** Other members for every post, in a steady order. */
  const some = (count: number, first = i * 7): string[] =>
    Array.from({ length: count }, (_, n) => everybody[(first + n) % everybody.length]!);
  const reactions = (count: number, first?: number): Reaction[] =>
    some(count, first).map((memberId, n) => ({ memberId, at: at(age * (n / (count + 1))) }));
  const answered = (options: [text: string, votes: number][], question: string): PollOption[] =>
    options.map(([option, votes], n) => ({
      _id: `${question}-option-${n + 1}`,
      text: option,
      votes,
      answers: some(votes, 1 + n * 11).map((memberId, v) => ({
        user_info_action_by: personOf(world, memberId),
        createdAt: at((age * v) / (votes + 1)),
      })),
    }));
  const closing = (inHours: number) => {
    const expiry = at(-inHours);
    return {
      expiry_date_time: expiry,
      expiry_date: expiry.slice(0, 10),
      expiry_time: expiry.slice(11, 16),
    };
  };
  const comment = (one: WrittenComment, n: number, parent = `${id}-comment`): StoredComment => ({
    _id: `${parent}-${n + 1}`,
    ...mentioned(one.text, world),
    image: one.image ? picture(one.image) : undefined,
    comment_date_time: at(one.age),
    review_status: one.isPending ? 'pending' : 'approved',
    author: `member-${one.by}`,
    likes: reactions(one.likes ?? 0, n * 5),
    replies: (one.replies ?? []).map((reply, r) => comment(reply, r, `${parent}-${n + 1}-reply`)),
  });
  const { message: description, mentioned_users } = mentioned(text, world);

  return {
    _id: id,
    author: `member-${by}`,
    feed_type: written.kind ?? (images.length > 0 ? 'image' : poll ? 'poll' : survey ? 'survey' : 'general'),
    feed_appear_by: written.isWin ? 'win' : 'public',
    feed_created_for: scope[0],
    ...(scope[0] === 'program' && { program_id: scope[1] }),
    ...(scope[0] === 'event' && { kestrix_event: scope[1] }),
    ...(scope[0] === 'mission' && { mission: scope[1] }),
    createdAt: at(age),
    description,
    mentioned_users,
    feed_images: images.map(picture),
    video_url: more.video ?? '',
    embed_code: more.embed ?? '',
    image: more.poster ? picture(more.poster) : undefined,
    is_live_streaming: written.kind === 'live',
    is_feature: more.isPinned ?? false,
    review_status: more.isPending ? 'pending' : 'approved',
    is_reward_feed: more.isReward ?? false,
    reward_data: more.isReward ? { reward_feed_gif: 'rewards/coins.gif' } : undefined,
    event_info: more.event && { is_event_info: true, ...more.event },
    poll_info: poll && {
      options: answered(poll.options, id),
      poll_status: poll.closesIn > 0 ? 'active' : 'expired',
      poll_result: poll.isPrivate ? 'private' : 'public',
      is_multiple_allow: poll.isMultiple ?? false,
      ...closing(poll.closesIn),
    },
    survey_info: survey && {
      questions: survey.questions.map(
        (question, n): SurveyQuestion => ({
          _id: `${id}-question-${n + 1}`,
          question_statement: question.text,
          question_type: 'text',
          is_multiple_allow: question.isMultiple ?? false,
          options: answered(question.options, `${id}-question-${n + 1}`),
        }),
      ),
      survey_status: survey.closesIn > 0 ? 'active' : 'expired',
      survey_result: survey.isPrivate ? 'private' : 'public',
      ...closing(survey.closesIn),
    },
    likes: reactions(more.likes ?? 0),
    gratitudes: reactions(more.thanks ?? 0, i * 3),
    comments: (more.comments ?? []).map((one, n) => comment(one, n)),
  };
}

/** A photo by its name, or any other picture by its key. */
const picture = (name: string) =>
  name.includes('/')
    ? { thumbnail_1: name, thumbnail_2: name }
    : { thumbnail_1: `photos/${name}.jpg`, thumbnail_2: `photos/${name}_thumb.jpg` };

function personOf(world: World, memberId: string) {
  const { first_name = '', last_name = '', profile_image } = world.members.get(memberId) ?? {};
  return { action_id: memberId, name: `${first_name} ${last_name}`, profile_image };
}

/** Turns "@[Maya Hart]" into the name and its place in the text. */
function mentioned(written: string, world: World) {
  const mentioned_users: StoredPost['mentioned_users'] = [];
  let message = '';
  for (const [i, part] of written.split(/@\[(.+?)\]/).entries()) {
    const member = [...world.members.values()].find(one => `${one.first_name} ${one.last_name}` === part);
    if (i % 2 && member) {
      const { _id, first_name, last_name, profile_image } = member;
      const place = { offset: message.length, length: part.length };
      mentioned_users.push({ _id, first_name, last_name, profile_image, ...place });
    }
    message += part;
  }
  return { message, mentioned_users };
}
