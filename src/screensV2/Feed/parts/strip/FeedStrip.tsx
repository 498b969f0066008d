import { FlashList } from '@shopify/flash-list';
import { type Ref, useContext, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { Cell } from '@/components/lists/Cell';
import { ListRest } from '@/components/lists/rest';
import { Spinner } from '@/components/states/Spinner';
import { showError } from '@/core/feedback';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import { isSame } from '@/core/records/isSame';
import { call } from '@/core/server';
import { colors } from '@/core/theme';

import { winPage } from '../../api';
import { usePostChanges } from '../../changes';
import { withNew, withoutAuthor } from '../../live';
import type { FeedPost } from '../../records';
import { MoreTile, PostTile, WinPostTile } from './tiles';

/** Loads the first page anew; a new win is there at once. */
export type FeedStripHandle = { callWINAPI: (post?: FeedPost) => void };
type Props = {
  ref?: Ref<FeedStripHandle>;
  /** The posts to show; those of a "win" strip are the ones to begin with. */
  list: FeedPost[];
  /** "win" goes on with the next pages of wins. */
  type?: 'win';
  totalPages?: number;
  paddingLeft?: number;
  /** Puts a tile in front that begins a new win. */
  onAddPost?: () => void;
  onViewMore?: () => void;
};

/** A row of small, tall posts; a tap opens one. */
export function FeedStrip({
  ref,
  list,
  type,
  totalPages = 0,
  paddingLeft = 0,
  onAddPost,
  onViewMore,
}: Props) {
  const isPaged = type === 'win';
  const posts = usePagedList({
    of: 'strip',
    start: { win_feed: list, total_pages: isPaged ? totalPages : 1 },
    load: page => call(winPage, { page }),
    rows: reply => reply.win_feed,
    pages: reply => reply.total_pages ?? totalPages,
    pageSize: 10,
    onFailed: showError,
  });
  const follow = useEffectEvent((newest: FeedPost[]) => {
    if (!isPaged) posts.change(() => newest);
  });
  useEffect(() => follow(list), [list]);
  useImperativeHandle(ref, () => ({
    callWINAPI: post => {
      posts.change(now => withNew(now, post));
      void posts.reload();
    },
  }));
  usePostChanges(event => {
    if (event.kind === 'edited')
      posts.change(now => now.map(post => (isSame(post._id, event.post._id) ? event.post : post)));
    if (event.kind === 'removed') posts.remove(event.postId);
    if (event.kind === 'blocked') {
      posts.change(now => withoutAuthor(now, event.authorId));
      if (isPaged) void posts.reload();
    }
  });

  const rest = useContext(ListRest);
  // A strip that does not fill its width is always at its end: after a failure only a new scroll asks again
  const hasFailed = posts.state === 'failedMore';
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = contentOffset.x + layoutMeasurement.width > contentSize.width - 100;
    if (hasFailed && isAtEnd && rest.isStill()) void posts.loadMore();
    rest.moved();
  };
  return (
    <View style={styles.strip}>
      <FlashList
        CellRendererComponent={Cell}
        horizontal
        // A new win comes into view beside the tile that it was begun with
        maintainVisibleContentPosition={{ disabled: true }}
        data={posts.rows}
        keyExtractor={post => post._id}
        renderItem={({ item, index }) => (
          <PostTile
            post={item}
            index={index}
            onPress={() => openScreen('feedDetail', { feedId: item._id })}
          />
        )}
        ListHeaderComponent={
          <View style={{ paddingLeft }}>{onAddPost && <WinPostTile onPress={onAddPost} />}</View>
        }
        ListFooterComponent={
          isPaged ? (
            <View style={styles.end}>
              {posts.state === 'loadingMore' && <Spinner size="small" color={colors.primary2} />}
            </View>
          ) : (
            onViewMore && <MoreTile onPress={onViewMore} />
          )
        }
        onScroll={onScroll}
        onEndReached={() => !hasFailed && void posts.loadMore()}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 190, marginTop: 10 },
  end: { width: 60, height: 180, alignItems: 'center', justifyContent: 'center' },
});
