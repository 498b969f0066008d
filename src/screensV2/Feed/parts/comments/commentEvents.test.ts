import type { FeedActionEvent, FeedComment } from '../../records';
import { applyCommentEvent, commentCountAfter } from './commentEvents';
import { joinReplies, renewRows } from './commentRows';

const thread: FeedComment[] = [
  {
    _id: 'a',
    message: 'First',
    like_count: 2,
    is_liked: true,
    child_comments_count: 12,
    child_comment: [{ _id: 'a1', message: 'Reply', parent_comment: 'a', like_count: 0 }],
  },
  { _id: 'b', message: 'Second', child_comments_count: 0 },
];

/** The thread in one line: ids, texts, hearts, and the count of replies. */
const written = (rows: FeedComment[]): string =>
  rows
    .map(row => {
      const likes = row.like_count ? ` ${row.is_liked ? '♥' : '♡'}${row.like_count}` : '';
      const replies = row.child_comment?.length ? ` [${written(row.child_comment)}]` : '';
      const count = row.child_comments_count ? `/${row.child_comments_count}` : '';
      return `${row._id} ${row.message}${likes}${replies}${count}${row.review_status ?? ''}`;
    })
    .join(', ');

type Case = [what: string, event: Omit<FeedActionEvent, 'feed_id'>, after: string];

test.each<Case>([
  [
    "another member's like leaves the own heart",
    {
      action: 'commentunlike',
      action_by: 'daniel',
      action_response: { comment: 'a', comment_like_count: 1, is_liked: false },
    },
    'a First ♥1 [a1 Reply]/12, b Second',
  ],
  [
    'the own like of a reply sets both',
    {
      action: 'commentlike',
      action_by: 'maya',
      action_response: { comment: 'a1', parent_comment: 'a', comment_like_count: 4, is_liked: true },
    },
    'a First ♥2 [a1 Reply ♥4]/12, b Second',
  ],
  [
    'a new comment comes first',
    { action: 'add_comment', action_response: { comment: { _id: 'c', message: 'New' } } },
    'c New, a First ♥2 [a1 Reply]/12, b Second',
  ],
  [
    'one that the list has already stands once',
    { action: 'add_comment', action_response: { comment: { _id: 'b', message: 'Second' } } },
    'b Second, a First ♥2 [a1 Reply]/12',
  ],
  [
    'a new reply comes first below its comment',
    {
      action: 'add_comment_reply',
      action_response: {
        comment: { _id: 'a2', message: 'Newer' },
        parent_comment: 'a',
        child_comments_count: 13,
      },
    },
    'a First ♥2 [a2 Newer, a1 Reply]/13, b Second',
  ],
  [
    'a changed comment keeps the heart of its reader and the replies loaded',
    {
      action: 'edit_comment',
      action_response: { comment: { _id: 'a', message: 'Changed', is_liked: false, child_comment: [] } },
    },
    'a Changed ♥2 [a1 Reply]/12, b Second',
  ],
  [
    'a changed reply',
    {
      action: 'edit_comment_reply',
      action_response: { comment: { _id: 'a1', parent_comment: 'a', message: 'Changed' } },
    },
    'a First ♥2 [a1 Changed]/12, b Second',
  ],
  ['a deleted comment takes its replies along', { action: 'delete_comment', comment: 'a' }, 'b Second'],
  [
    'a deleted reply',
    {
      action: 'delete_comment_reply',
      comment: 'a1',
      action_response: { comment: { _id: 'a', child_comments_count: 11 } },
    },
    'a First ♥2/11, b Second',
  ],
  [
    'a comment under review',
    { action: 'comment_review', action_response: { comment: { _id: 'b', review_status: 'pending' } } },
    'a First ♥2 [a1 Reply]/12, b Secondpending',
  ],
  [
    'a reply under review',
    {
      action: 'comment_reply_review',
      action_response: { comment: { _id: 'a1', parent_comment: 'a', review_status: 'pending' } },
    },
    'a First ♥2 [a1 Replypending]/12, b Second',
  ],
  [
    'a row that is not loaded',
    { action: 'edit_comment', action_response: { comment: { _id: 'z', message: 'Unknown' } } },
    'a First ♥2 [a1 Reply]/12, b Second',
  ],
  ['an event without its record', { action: 'add_comment' }, 'a First ♥2 [a1 Reply]/12, b Second'],
])('%s', (_, event, after) => expect(written(applyCommentEvent(thread, event, 'maya'))).toBe(after));

test('only new and deleted comments change the count of their post', () => {
  const event = (action: FeedActionEvent['action'], feed: object) =>
    commentCountAfter({ action, feed_id: 'post', action_response: { feed } });
  expect(event('delete_comment', { _id: 'post', comment_count: 0 })).toEqual({ postId: 'post', count: 0 });
  expect(event('add_comment_reply', { comment_count: 3 })).toEqual({ postId: 'post', count: 3 });
  expect(event('edit_comment', { _id: 'post', comment_count: 3 })).toBeUndefined();
});

const rows = (...ids: number[]) => ids.map(id => ({ _id: String(id) }));

test.each([
  ['what came since joins, what went goes, later pages stay', [5, 4, 3, 2, 1], [6, 5, 3], [6, 5, 3, 2, 1]],
  ['more have come than the page shows', [2, 1], [9, 8], [9, 8]],
])('a fresh first page: %s', (_, held, page, after) =>
  expect(renewRows(rows(...held), rows(...page)).map(row => Number(row._id))).toEqual(after),
);

test('a page of replies joins those that came by themselves', () => {
  const comment = { _id: 'a', child_comment: rows(13, 12, 11) };
  const first = joinReplies(comment, 0, rows(13, 12, 11, 10));
  const next = joinReplies(first, 1, rows(10, 9));
  expect(next.child_comment?.map(row => Number(row._id))).toEqual([13, 12, 11, 10, 9]);
});
