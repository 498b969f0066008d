import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { nativeDriver } from '@/core/platform/animation';
import { call, succeeded } from '@/core/server';
import { getState, useApp } from '@/core/store';
import { colors } from '@/core/theme';
import { type ChatSource, LiveComments, useComposer } from '@/screensV2/LiveComments';

import { chatPage } from '../api';

export type LiveChatHandle = {
  /** Opens the chat, or closes it when it is open. */
  openModal: () => void;
};
type Props = {
  ref?: Ref<LiveChatHandle>;
  /** The day, or the mission itself. */
  moduleId: string;
  chatType: 'quest_day' | 'quest';
  /** The share of the screen's height that it takes. */
  flex?: number;
};

/** The live chat of a quest or of one of its days, below its video. It lies within its screen's lower part. */
export function LiveChat({ ref, moduleId, chatType, flex = 0.57 }: Props) {
  const source = sourceOf(moduleId, chatType);
  const composer = useComposer(source);
  const [isOpen, setIsOpen] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  const [shown] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();
  const isSignedIn = useApp(state => state.member !== null);

  useImperativeHandle(ref, () => ({
    openModal: () => {
      setIsDrawn(true);
      setIsOpen(!isOpen);
    },
  }));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: isOpen ? 1 : 0,
      duration: 700,
      ...nativeDriver,
    }).start(({ finished }) => finished && !isOpen && setIsDrawn(false));
  }, [shown, isOpen]);

  if (!isDrawn || !isSignedIn) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height * flex, 0] });
  return (
    <Animated.View style={[styles.sheet, { height: `${flex * 100}%`, transform: [{ translateY }] }]}>
      <LiveComments key={moduleId} source={source} composer={composer} onClose={() => setIsOpen(false)} />
    </Animated.View>
  );
}

function sourceOf(module_id: string, chat_created_for: string): ChatSource {
  const self = () => {
    const { _id = '', first_name, last_name, profile_image } = getState().member ?? {};
    return { _id, first_name, last_name, profile_image };
  };
  return {
    id: module_id,
    load: async page => {
      const reply = await call(chatPage, { page, user_id: self()._id, module_id });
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
        member: { ...self(), parent_message },
        chat_created_for,
        action_by: getState().member?.user_type,
        parent_message,
      },
    ],
    update: ({ _id: comment_id }, sent) => ['update_live_chat_message', { comment_id, ...sent }],
    remove: ({ _id: comment_id }) => ['delete_live_chat_message', { comment_id, module_id }],
    like: ({ _id: comment_id, parent_message }) => [
      'action_live_chat_message',
      { module_id, member: self(), comment_id, action: 'like', action_type: 'like', parent_message },
    ],
  };
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.backgorund3,
  },
});
