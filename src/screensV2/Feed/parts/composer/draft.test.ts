import type { FeedPost } from '../../records';
import {
  clockOf,
  type Draft,
  editedDraft,
  feedTypeSelection,
  newDraft,
  newQuestion,
  validateAddFeed,
} from './draft';
import { createForm, updateForm } from './postForm';

const zones = { adminTimeZone: 'Europe/London', userTimeZone: 'Asia/Kolkata' };
const now = '2027-03-01 10:30';
const expiry = { expiryDate: '2027-03-01', expiryTime: '10:30' };

const draft = (feedType: Draft['feedType'], more: Partial<Draft> = {}): Draft => ({
  ...newDraft('public'),
  feedType,
  ...more,
});
const options = (...texts: string[]) => texts.map(text => ({ text }));
const poll = (texts: string[], more = {}) =>
  draft('poll', {
    postDescription: 'Which day?',
    poll: { ...expiry, options: options(...texts), isMultiple: true, privacy: false, ...more },
  });
const question = (question_statement: string, ...texts: string[]) => ({
  ...newQuestion(),
  question_statement,
  options: options(...texts),
});
const survey = (...questions: ReturnType<typeof question>[]) =>
  draft('survey', { survey: { ...expiry, options: questions, privacy: false } });
const picture = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' };

test.each<[string, Draft, string | undefined]>([
  ['no text', draft('general'), 'Please write post description'],
  ['a text of blanks', draft('general', { postDescription: ' ' }), undefined],
  ['neither text nor picture', draft('image'), 'Please select post image.'],
  ['a picture alone', draft('image', { imagesToUpload: [picture] }), undefined],
  ['a text for pictures', draft('image', { postDescription: 'Hi' }), undefined],
  ['neither text nor address', draft('video'), 'Please add video url.'],
  ['a text for a video', draft('video', { postDescription: 'Hi' }), undefined],
  ['a text without a code', draft('live', { postDescription: 'Hi' }), 'Please add embed code.'],
  ['a code alone', draft('live', { postEmbedCoded: '<iframe>' }), undefined],
  ['a poll without a text', { ...poll(['a', 'b']), postDescription: '' }, 'Please write poll description'],
  ['a poll that closes this minute', poll(['a', 'b']), undefined],
  [
    'one that closed a minute ago',
    poll(['', ''], { expiryTime: '10:29' }),
    'Past time selection is not allowed. Please choose a future time.',
  ],
  ['an option of blanks', poll(['a', ' ']), 'Please add all options.'],
  ['two options alike', poll(['a', 'b', 'a']), 'All poll option must be unique'],
  ['two options that differ by a blank', poll(['a', 'a ']), undefined],
  ['a survey needs no text', survey(question('Why?', 'a', 'b')), undefined],
  [
    'the first question with a fault',
    survey(question('Why?', 'a', ' '), question('', 'a', 'b')),
    'Please add all options in Question 1',
  ],
  [
    'a second question without words',
    survey(question('Why?', 'a', 'b'), question(' ', 'a', 'b')),
    'Please add Statement in Question 2',
  ],
  [
    'alike in the second one',
    survey(question('Why?', 'a', 'b'), question('How?', 'a', 'a')),
    'All poll option must be unique in Question 2',
  ],
])('what a post needs: %s', (_, given, problem) => expect(validateAddFeed(given, now)).toBe(problem));

test('a new poll is open for a day, and begins afresh when its kind is chosen again', () => {
  const first = feedTypeSelection(draft('general', { postDescription: 'Which day?' }), 'poll', zones);
  expect(first.poll).toMatchObject({ options: options('', ''), isMultiple: true, privacy: false });
  const filled = { ...first, poll: first.poll && { ...first.poll, options: options('a', 'b') } };
  expect(validateAddFeed(filled, clockOf(zones))).toBeUndefined();
  const back = feedTypeSelection(feedTypeSelection(filled, 'image', zones), 'poll', zones);
  expect(back.poll?.options).toEqual(options('', ''));
  expect(feedTypeSelection(back, 'poll', zones)).toMatchObject({ feedType: 'general', poll: undefined });
});

test('a changed poll closes when it did, in the zone of its member, and keeps what the server needs', () => {
  const post: FeedPost = {
    _id: 'post-1',
    feed_type: 'poll',
    description: 'Which\r\nday?',
    poll_info: {
      options: [
        { _id: 'o1', text: 'Monday', votes: 3 },
        { _id: 'o2', text: 'Tuesday' },
      ],
      poll_result: 'private',
      is_multiple_allow: false,
      expiry_date_time: '2027-06-30 22:00:00',
    },
  };
  const edited = editedDraft(post, zones);
  expect(edited).toMatchObject({
    postDescription: 'Which\nday?',
    poll: { expiryDate: '2027-07-01', expiryTime: '02:30', isMultiple: false, privacy: true },
  });
  const { poll_info } = updateForm(edited, []);
  expect(JSON.parse(poll_info ?? '')).toMatchObject({
    expiry_date: '2027-07-01',
    expiry_time: '02:30',
    poll_result: 'private',
    options: [{ _id: 'o1', text: 'Monday', votes: 3 }, { _id: 'o2' }],
  });
});

test('a new post says where it belongs, and leaves out mentions that do not stand in its text', () => {
  const written = draft('general', {
    postDescription: 'Hi Jo',
    mentionList: [
      { _id: 'jo', offset: 3, length: 2 },
      { _id: 'maya', offset: 4, length: 9 },
    ],
  });
  const form = createForm(written, [], { title: 'mission', _idKey: 'mission_id', _id: 'm1' });
  expect(form).toMatchObject({ feed_created_for: 'mission', mission_id: 'm1', feed_images: '[]' });
  expect(JSON.parse(form.mentioned_users)).toEqual([{ _id: 'jo', offset: 3, length: 2 }]);
});
