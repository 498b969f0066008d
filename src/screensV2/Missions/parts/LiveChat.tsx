import type { Ref } from 'react';

import { call, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import {
  type ChatSource,
  chatAuthor,
  type LiveCommentsHandle,
  LiveCommentsSheet,
} from '@/screensV2/LiveComments';

import { chatPage } from '../api';

export type LiveChatHandle = LiveCommentsHandle;
type Props = {
  ref?: Ref<LiveChatHandle>;
  /** The day, or the mission itself. */
  moduleId: string;
  chatType: 'quest_day' | 'quest';
  /** The share of the screen's height that it takes. */
  flex?: number;
};

/** The live chat of a quest or of one of its days, below its video. It lies within its screen's lower part. */
export const LiveChat = ({ ref, moduleId, chatType, flex }: Props) => (
  <LiveCommentsSheet ref={ref} source={sourceOf(moduleId, chatType)} flex={flex} />
);

function sourceOf(module_id: string, chat_created_for: string): ChatSource {
  return {
    id: module_id,
    look: { pinnedHeight: 150, likesPerPage: 50 },
    isOnlyWhileOpen: true,
    keepsTarget: true,
    alertTitles: { wordless: 'Alert' },
    load: async page => {
      const reply = await call(chatPage, { page, user_id: chatAuthor()._id, module_id });
      if (!succeeded(reply)) return reply;
      const { chat_list: comments, featured_chat: featured, total_count = 0 } = reply;
      return { ...reply, comments, featured, pages: Math.ceil(total_count / 50) };
    },
    room: { join: 'general_live_chat', leave: 'general_live_chat_leave', with: module_id },
    events: {
      received: 'send_live_chat_message_receiver',
      updated: 'update_live_chat_message_receiver',
      deleted: 'delete_live_chat_message_receiver',
      acted: 'action_live_chat_message_receiver',
      pinned: 'live_chat_featured_unfeatured_receiver',
    },
    send: (sent, parent_message) => [
      'send_live_chat_message',
      {
        module_id,
        ...sent,
        member: { ...chatAuthor(), parent_message },
        chat_created_for,
        action_by: getState().member?.user_type,
        parent_message,
      },
    ],
    update: ({ _id: comment_id }, sent) => ['update_live_chat_message', { comment_id, ...sent }],
    remove: ({ _id: comment_id }) => ['delete_live_chat_message', { comment_id, module_id }],
    like: ({ _id: comment_id, parent_message }) => [
      'action_live_chat_message',
      { module_id, member: chatAuthor(), comment_id, action: 'like', action_type: 'like', parent_message },
    ],
  };
}
