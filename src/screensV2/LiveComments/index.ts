export { useComposer } from './hooks/useComposer';
export type { LiveCommentsHandle } from './parts/ChatSheet';
export { LiveComments } from './parts/LiveComments';
export { LiveCommentsSheet, PastCommentsSheet } from './parts/LiveCommentsSheet';
export type { LiveChatComment } from './records';
export { type ChatPage, type ChatSource, chatAuthor, type PastChat } from './source';
