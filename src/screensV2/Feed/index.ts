export { Feed } from './parts/Feed';
export { FeedStrip } from './parts/strip/FeedStrip';
export type { FeedPost, FeedScope } from './records';
