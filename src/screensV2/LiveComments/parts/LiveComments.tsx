import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Cell } from '@/components/lists/Cell';
import { FooterLoader } from '@/components/states/FooterLoader';
import { ListEmpty } from '@/components/states/ListEmpty';
import { ListFailed } from '@/components/states/ListFailed';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { colors } from '@/core/theme';

import { type Composer, tell } from '../hooks/useComposer';
import type { Chat } from '../hooks/useLiveComments';
import type { LiveChatComment } from '../records';
import type { ChatSource } from '../source';
import { ChatFrame } from './ChatFrame';
import { CommentCard } from './CommentCard';
import { InputBar } from './InputBar';

type Props = {
  source: ChatSource;
  chat: Chat;
  composer: Composer;
  /** Stands in the place of the pinned comments. */
  banner?: ReactNode;
  onClose: () => void;
};

/** A live chat: pinned comments, the others with the newest at the bottom, and the way to write one. */
export function LiveComments({ source, chat, composer, banner, onClose }: Props) {
  const { list, featured, arrived, isQuiet } = chat;
  const rows = useRef<FlashListRef<LiveChatComment>>(null);
  const [inView, setInView] = useState({ isNewest: true, rows: 0 });
  const [seen, setSeen] = useState(arrived.news);
  const goToNewest = () => rows.current?.scrollToEnd({ animated: true });
  useFollowing(source, arrived, goToNewest);

  const deleteComment = (comment: LiveChatComment) =>
    showAlert(
      'Alert',
      'Are you sure you want to delete this comment?',
      [{ text: 'Cancel' }, { text: 'OK', onPress: () => tell(source.remove(comment)) }],
      { isDismissible: true },
    );
  const newest = list.rows[0]?._id;
  const { minVisible = 0 } = source.pill ?? {};
  const hasPill = list.rows.length > 1 && !inView.isNewest && inView.rows > minVisible && !isQuiet;
  const isCut = list.state === 'failed' || list.state === 'failedMore';
  return (
    <ChatFrame
      title="Live Chat"
      look={source.look}
      banner={banner}
      featured={featured}
      onClose={onClose}
      onLike={chat.like}
      liking={chat.liking}
      onEdit={composer.edit}
      onDelete={deleteComment}
      isManagedByStaff={source.isManagedByStaff}
      footer={<InputBar composer={composer} onSend={() => composer.send(chat.say)} />}
    >
      {actions => (
        <View style={styles.fill}>
          {list.rows.length > 0 ? (
            <FlashList
              CellRendererComponent={Cell}
              ref={rows}
              data={list.rows.toReversed()}
              keyExtractor={({ _id }) => _id}
              renderItem={({ item }) => (
                <CommentCard key={item._id} comment={item} onReply={composer.reply} {...actions} />
              )}
              maintainVisibleContentPosition={{
                startRenderingFromBottom: true,
                autoscrollToBottomThreshold: 0.2,
              }}
              onStartReached={() => void list.loadMore()}
              onViewableItemsChanged={({ viewableItems }) => {
                const isNewest = viewableItems.some(({ item }) => item._id === newest);
                setInView({ isNewest, rows: viewableItems.length });
                if (isNewest) setSeen(arrived.news);
              }}
              contentContainerStyle={styles.list}
              ListHeaderComponent={
                isCut ? (
                  <ListFailed
                    isSmall
                    onRetry={() => void (list.state === 'failed' ? list.reload() : list.loadMore())}
                  />
                ) : (
                  <FooterLoader isVisible={list.state === 'loadingMore'} />
                )
              }
            />
          ) : list.state === 'loading' || list.state === 'refreshing' ? (
            <Spinner color={colors.golden} style={styles.spinner} />
          ) : list.state === 'failed' ? (
            <ListFailed onRetry={() => void list.refresh()} />
          ) : (
            <ListEmpty label="No Comments" />
          )}
          {hasPill && (
            <Touchable style={styles.pill} onPress={goToNewest}>
              <MyText type="M" fontSize={12} color={colors.black}>
                {source.follows && seen !== arrived.news ? 'New message arrived' : 'Scroll to bottom'} ↓
              </MyText>
            </Touchable>
          )}
        </View>
      )}
    </ChatFrame>
  );
}

/** Brings the newest comment into view when something comes in, where a chat does so. */
function useFollowing({ follows }: ChatSource, { comments, replies }: Chat['arrived'], go: () => void) {
  const follow = useEffectEvent(go);
  useEffect(() => {
    // It has to be drawn first. One that comes in meanwhile is no reason to wait longer
    if (follows && comments > 0) setTimeout(follow, 500);
  }, [follows, comments]);
  useEffect(() => {
    if (follows === 'comments and replies' && replies > 0) follow();
  }, [follows, replies]);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingHorizontal: 10, paddingBottom: 10 },
  spinner: { marginTop: 30 },
  pill: {
    position: 'absolute',
    bottom: 5,
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 20,
    backgroundColor: colors.golden,
  },
});
