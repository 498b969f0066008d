export { uploadFeedImage } from './api';
export { Composer, type ComposerHandle } from './parts/composer/Composer';
export { Feed } from './parts/Feed';
export { FeedStrip } from './parts/strip/FeedStrip';
export type { FeedPost, FeedScope, UploadedImage } from './records';
