import { digits, maybe, oneOf, text } from '../server/fields.ts';
import { member } from '../server/routes.ts';
import { findPost, postFor, visiblePosts } from './store.ts';

const pageSize = 10;

/** Cuts one page out of a list. */
export const pageOf = <Row>(rows: Row[], page: unknown, size = pageSize) => ({
  rows: rows.slice(Number(page) * size, (Number(page) + 1) * size),
  total: Math.ceil(rows.length / size),
});

member(
  'GET',
  'api/feeds/feed_list_with_pagination/v3',
  {
    query: {
      page: digits,
      limit: digits,
      feed_type: oneOf('general', 'program', 'event', 'mission'),
      event: text,
    },
  },
  ({ world, member: self, query }) => {
    const isGeneral = query['feed_type'] === 'general';
    const found = visiblePosts(world, self._id, { title: query['feed_type'], _id: query['event'] })
      // The general feed has a strip for its wins
      .filter(post => !isGeneral || post.feed_appear_by !== 'win');
    const { rows, total } = pageOf(found, query['page']);
    return { feeds: rows.map(post => postFor(world, post, self._id)), total_pages: total };
  },
);

member('GET', 'api/feeds/detail_feed_v2/:id', {}, ({ world, member: self, params }) => {
  const post = findPost(world, params['id']);
  return post ? { feeds: postFor(world, post, self._id) } : {};
});

member(
  'GET',
  'api/home/for_client',
  { query: { page: maybe(digits), limit: maybe(digits), type: maybe(oneOf('feed')) } },
  ({ world, member: self, query }) => {
    const wins = visiblePosts(world, self._id, {}).filter(post => post.feed_appear_by === 'win');
    const { rows, total } = pageOf(wins, query['page'] ?? 0);
    return { win_feed: rows.map(post => postFor(world, post, self._id)), total_pages: total };
  },
);
