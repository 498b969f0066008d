import type { FlashListRef, ViewToken } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/lists/PagedList';
import { ConfirmModal, type ConfirmModalHandle } from '@/components/sheets/ConfirmModal';
import { CustomLoader } from '@/components/states/CustomLoader';
import { Breathing, TileShapes } from '@/components/states/Shapes';
import { openScreen } from '@/core/navigation';
import { useLeave } from '@/core/pages/useLeave';
import { isSame } from '@/core/records/isSame';

import { apiFeedDetail, deleteFeedApi, onMessageScreen, submitReport } from '../actions';
import { useFeedSetting } from '../hooks/useFeedSetting';
import { useMissionPrompt } from '../hooks/useMissionPrompt';
import { usePosts } from '../hooks/usePosts';
import { change, withNew } from '../live';
import type { FeedAppearBy, FeedPost, FeedScope } from '../records';
import { FeedCard } from './card/FeedCard';
import type { CardHandlers } from './card/handlers';
import { CommentModal, type CommentModalHandle } from './comments/CommentModal';
import { Composer, type ComposerHandle } from './composer/Composer';
import type { Earlier } from './composer/earlier';
import { LikesModal, type LikesModalHandle } from './LikesModal';
import { PollDetailModal, type PollDetailModalHandle } from './polls/PollDetailModal';
import { ScrollToTopButton, type ScrollToTopHandle } from './ScrollToTopButton';
import { FeedStrip, type FeedStripHandle } from './strip/FeedStrip';
import { SurveyAnswerModal, type SurveyAnswerModalHandle } from './surveys/SurveyAnswerModal';
import { SurveyDetailModal, type SurveyDetailModalHandle } from './surveys/SurveyDetailModal';
import { WriteBar } from './WriteBar';

type Props = {
  /** Whose posts show, and where a new one belongs. A single post needs none. */
  comingFrom?: FeedScope;
  /** The screen that shows the feed. */
  from?: 'feed' | 'program' | 'event' | 'mission';
  /** Shows this post alone. */
  feedId?: string;
  /** Opens the comments of the single post once it is there. */
  openCommentModal?: boolean;
  earlier?: Earlier;
  /** The first page of wins, for the strip above the posts; those wait for it. */
  wins?: { win_feed?: FeedPost[]; total_pages?: number } | 'loading';
};

const everywhere: FeedScope = { title: 'general', _idKey: '', _id: '' };

/** The posts of a community, with all that members do in it: write, react, comment, vote. */
export function Feed({ comingFrom = everywhere, from, feedId, openCommentModal, wins, earlier }: Props) {
  const { feedSetting, isMentionEnabled } = useFeedSetting();
  const leave = useLeave();
  const [isBusy, setIsBusy] = useState(false);
  const [inView, setInView] = useState<string>();
  /** The new post of this visit. */
  const [written, setWritten] = useState<string>();
  const rows = useRef<FlashListRef<FeedPost>>(null);
  const upwards = useRef<ScrollToTopHandle>(null);
  const strip = useRef<FeedStripHandle>(null);
  const composer = useRef<ComposerHandle>(null);
  const comments = useRef<CommentModalHandle>(null);
  const likes = useRef<LikesModalHandle>(null);
  const poll = useRef<PollDetailModalHandle>(null);
  const survey = useRef<SurveyAnswerModalHandle>(null);
  const surveyDetail = useRef<SurveyDetailModalHandle>(null);
  const question = useRef<ConfirmModalHandle>(null);

  const posts = usePosts({
    comingFrom,
    feedId,
    onEvent: (event, isOwn) => {
      comments.current?.changeDataOfCommentModalForSocket(event);
      if (isOwn) return;
      poll.current?.socketActionForPollDetailModal(event);
      surveyDetail.current?.socketActionForSurveyDetailModal(event);
    },
  });
  const { refresh: refreshPosts } = posts;
  const refresh = () => {
    strip.current?.callWINAPI();
    return refreshPosts();
  };
  const isReady = posts.state === 'ready';
  useMissionPrompt(isReady, prompt => !feedId && composer.current?.openNew('public', prompt));

  const hasOpened = useRef(!openCommentModal);
  const openWanted = useEffectEvent(() => {
    const [post] = posts.rows;
    if (!hasOpened.current && post) comments.current?.openCommentModal(post._id, false, post);
    hasOpened.current = true;
  });
  useEffect(() => {
    if (isReady) openWanted();
  }, [isReady]);

  /** Shows that something is under way; what has worked closes a post's own page. */
  const work = async (run: () => Promise<boolean>) => {
    setIsBusy(true);
    const hasWorked = await run();
    setIsBusy(false);
    if (hasWorked && feedId) leave();
  };
  const handlers: CardHandlers = {
    openCommentModal: (post, hasFocus) => comments.current?.openCommentModal(post._id, hasFocus, post),
    toggleLikeListModal: (post, tab) => likes.current?.openModal(post._id, tab),
    setUpdateFeedData: post => composer.current?.openEdit(post),
    deleteFeedApi: post => work(() => deleteFeedApi(post)),
    onMessageScreen: ({ action_info: author }) =>
      work(async () => {
        await onMessageScreen(author?.action_id ?? '');
        return false;
      }),
    onReport: post => openScreen('reportPostScreen', { feedId: post._id, isFeedDetail: !!feedId }),
    onBlockPress: ({ action_info: author }) =>
      question.current?.openModal(
        `Are you sure that you want to block ${author?.name ?? ''}?`,
        'Blocking this user will prevent you from seeing any of their content e.g. Posts. They will also not be able to interact with you.',
        false,
        () => void work(() => submitReport(author?.action_id ?? '')),
      ),
    openPollDetail: post => poll.current?.openModal(post),
    openSurveyModal: post => survey.current?.openModal(post),
    openSurveyDetail: post => surveyDetail.current?.openModal(post),
  };

  const onCreated = (appearBy: FeedAppearBy, post?: FeedPost) => {
    if (appearBy === 'win' && strip.current) return strip.current.callWINAPI(post);
    posts.change(now => withNew(now, post));
    void posts.catchUp();
    setWritten(post?._id);
  };
  const showWritten = useEffectEvent(() => {
    const index = posts.rows.findIndex(({ _id }) => isSame(_id, written));
    // Pinned posts stand above it, and one of them may fill the screen
    if (index > 0) void rows.current?.scrollToIndex({ index, animated: true });
  });
  useEffect(() => {
    if (written) showWritten();
  }, [written]);
  const onViewableItemsChanged = ({ viewableItems: seen }: { viewableItems: ViewToken<FeedPost>[] }) => {
    upwards.current?.onIndexChange(seen[0]?.index ?? 0);
    const post = (seen[1] ?? seen[0])?.item;
    setInView(now => {
      if (post?.is_reward_feed) return post._id;
      return seen.some(({ item }) => item._id === now) ? now : undefined;
    });
  };

  const header = (
    <>
      <WriteBar onPress={() => composer.current?.openNew('public')} />
      {wins === 'loading' && (
        <Breathing style={styles.strip}>
          <TileShapes />
        </Breathing>
      )}
      {wins !== 'loading' && wins?.win_feed && (
        <FeedStrip
          ref={strip}
          type="win"
          list={wins.win_feed}
          totalPages={wins.total_pages}
          paddingLeft={10}
          onAddPost={() => composer.current?.openNew('win')}
        />
      )}
      <View style={styles.space} />
    </>
  );
  return (
    <View style={styles.feed}>
      <PagedList
        shape="card"
        ref={rows}
        list={{
          ...posts,
          ...(wins === 'loading' && { rows: [], state: 'loading' }),
          refresh,
        }}
        header={feedId ? null : header}
        emptyLabel={feedId ? 'This post is no longer there' : 'No Posts'}
        renderRow={post => (
          <FeedCard
            item={post}
            handlers={handlers}
            winnerText={feedSetting.poll_winner_description}
            inView={isSame(post._id, inView)}
            firstPicture={earlier?.imageIndex}
          />
        )}
        takesOver
        getItemType={post => post.feed_type}
        onViewableItemsChanged={onViewableItemsChanged}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      {!feedId && <ScrollToTopButton ref={upwards} list_ref={rows} />}
      {isBusy && <CustomLoader />}

      <Composer
        ref={composer}
        comingFrom={feedId ? undefined : comingFrom}
        feedSetting={feedSetting}
        isMentionEnabled={isMentionEnabled}
        earlier={earlier}
        onCreated={onCreated}
        onUpdated={apiFeedDetail}
      />
      <CommentModal
        ref={comments}
        isMentionEnabled={isMentionEnabled}
        updateCommentCountOfFeed={(postId, count) =>
          posts.change(now => change(now, postId, { comment_count: count }))
        }
      />
      <LikesModal ref={likes} hasGratitudeTab={from === 'feed'} />
      <PollDetailModal ref={poll} />
      <SurveyAnswerModal ref={survey} />
      <SurveyDetailModal ref={surveyDetail} />
      <ConfirmModal ref={question} />
    </View>
  );
}

const styles = StyleSheet.create({
  feed: { flex: 1 },
  strip: { height: 190, marginTop: 10 },
  space: { height: 10 },
  content: { paddingBottom: 20 },
});
