import type { FeedPost } from '../../src/screensV2/Feed/records.ts';
import { pages } from '../server/pages.ts';
import { tellRoom } from './live.ts';
import { findPost } from './store.ts';

/** Ends the review of a post, as a moderator does on the website: {_id: 'post-pending', review_status: 'approved'}. */
pages.push((_, control) => {
  control.commands['review'] = (feed: Required<Pick<FeedPost, '_id' | 'review_status'>>, live) => {
    Object.assign(findPost(control.world, feed._id) ?? {}, feed);
    tellRoom(live, { action: 'feed_review', feed });
  };
});
