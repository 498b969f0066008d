import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ImageZoomer } from '@/components/images/ImageZoomer';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { FooterLoader } from '@/components/states/FooterLoader';
import { ListEmpty } from '@/components/states/ListEmpty';
import { ListFailed } from '@/components/states/ListFailed';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { colors, theme } from '@/core/theme';

import { type Composer, tell } from '../hooks/useComposer';
import { useLiveComments } from '../hooks/useLiveComments';
import type { LiveChatComment } from '../records';
import type { ChatSource } from '../source';
import { type CommentActions, CommentCard } from './CommentCard';
import { InputBar } from './InputBar';
import { LiveChatLikesModal, type LiveChatLikesModalHandle } from './LiveChatLikesModal';

type Props = { source: ChatSource; composer: Composer; onClose: () => void };

/** A live chat: pinned comments, the others with the newest at the bottom, and the way to write one. */
export function LiveComments({ source, composer, onClose }: Props) {
  const { list, featured } = useLiveComments(source);
  const likers = useRef<LiveChatLikesModalHandle>(null);
  const rows = useRef<FlashListRef<LiveChatComment>>(null);
  const [zoomed, setZoomed] = useState('');
  const [isNewestInView, setIsNewestInView] = useState(true);
  const [seen, setSeen] = useState<string>();

  const deleteComment = (comment: LiveChatComment) =>
    showAlert(
      'Alert',
      'Are you sure you want to delete this comment?',
      [{ text: 'Cancel' }, { text: 'OK', onPress: () => tell(source.remove(comment)) }],
      { isDismissible: true },
    );
  const actions: CommentActions = {
    onLike: comment => tell(source.like(comment)),
    onLikers: ({ _id }) => likers.current?.openModal(_id),
    onEdit: composer.edit,
    onDelete: deleteComment,
    onPicture: setZoomed,
  };
  const newest = list.rows[0]?._id;
  return (
    <View style={styles.chat}>
      <View style={styles.header}>
        <MyText style={theme.main.heading} role="heading">
          Live Chat
        </MyText>
        <CrossBtn onPress={onClose} aria-label="Close the chat" />
      </View>
      {featured.length > 0 && (
        <ScrollView style={styles.featured} contentContainerStyle={styles.sides}>
          {featured.map(comment => (
            <CommentCard key={comment._id} comment={comment} {...actions} />
          ))}
        </ScrollView>
      )}
      <View style={styles.fill}>
        {list.rows.length > 0 ? (
          <FlashList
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
              const isInView = viewableItems.some(({ item }) => item._id === newest);
              setIsNewestInView(isInView);
              if (isInView) setSeen(newest);
            }}
            contentContainerStyle={styles.list}
            ListHeaderComponent={
              list.state === 'failedMore' ? (
                <ListFailed isSmall onRetry={() => void list.loadMore()} />
              ) : (
                <FooterLoader isVisible={list.state === 'loadingMore'} />
              )
            }
          />
        ) : list.state === 'loading' ? (
          <Spinner color={colors.golden} style={styles.spinner} />
        ) : list.state === 'failed' ? (
          <ListFailed isSmall onRetry={() => void list.refresh()} />
        ) : (
          <ListEmpty label="No Comments" />
        )}
        {list.rows.length > 0 && !isNewestInView && (
          <Touchable style={styles.pill} onPress={() => rows.current?.scrollToEnd({ animated: true })}>
            <MyText type="M" fontSize={12} color={colors.black}>
              {seen === undefined || seen === newest ? 'Scroll to bottom' : 'New message arrived'} ↓
            </MyText>
          </Touchable>
        )}
      </View>
      <InputBar composer={composer} />
      <LiveChatLikesModal ref={likers} />
      <ImageZoomer
        visible={zoomed !== ''}
        url={zoomed}
        canSave={source.canSavePictures}
        closeModal={() => setZoomed('')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, backgroundColor: colors.backgorund3 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 15,
  },
  featured: { flexGrow: 0, maxHeight: '35%', borderBottomWidth: 1, borderBottomColor: colors.golden },
  sides: { paddingHorizontal: 10, paddingBottom: 10 },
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
