export { useComposer } from './hooks/useComposer';
export { LiveComments } from './parts/LiveComments';
export type { LiveChatComment } from './records';
export type { ChatPage, ChatSource } from './source';
