export { uploadFeedImage } from './api';
export { Feed } from './parts/Feed';
export { FeedStrip } from './parts/strip/FeedStrip';
export type { FeedPost, FeedScope, UploadedImage } from './records';
