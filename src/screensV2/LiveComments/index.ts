export { useComposer } from './hooks/useComposer';
export { LiveComments } from './parts/LiveComments';
export { type LiveCommentsHandle, LiveCommentsSheet } from './parts/LiveCommentsSheet';
export type { LiveChatComment } from './records';
export { type ChatPage, type ChatSource, chatAuthor } from './source';
