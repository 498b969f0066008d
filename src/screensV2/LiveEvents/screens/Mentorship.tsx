import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import list from '@/assets/icons/list.png';
import chatIcon from '@/assets/icons/live.png';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Header } from '@/components/layout/Header';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { RecordPage } from '@/components/layout/RecordPage';
import { useIsTablet } from '@/components/media/useSize';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { ListEmpty } from '@/components/states/ListEmpty';
import { MyText } from '@/components/text/MyText';
import { showError } from '@/core/feedback';
import { useLiveEvents } from '@/core/live/useLiveEvents';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useChanges } from '@/core/pages/changes';
import { useRecord } from '@/core/pages/useRecord';
import { gotoURL } from '@/core/platform/openAddress';
import { isSame } from '@/core/records/isSame';
import { theme } from '@/core/theme';
import { type LiveCommentsHandle, LiveCommentsSheet } from '@/screensV2/LiveComments';

import { bonusVideos } from '../api';
import { bonusPinned, chatOfBonusVideo } from '../chats';
import { useLinks } from '../hooks/useLinks';
import { BonusVideoPanel } from '../parts/BonusVideoPanel';
import { ChatBanner } from '../parts/ChatBanner';
import type { BonusCategory } from '../records';

/** The member watches the extra videos of a category, and talks about them. */
export const Mentorship = ({ route }: ScreenProps<'bonusContentMain'>) => (
  <VideoPage key={route.params.slug} slug={route.params.slug} />
);

function VideoPage({ slug }: { slug: string }) {
  const page = useRecord(bonusVideos, slug, {
    isOnce: true,
    onFailed: reply => showError(reply, ''),
  });
  const { record } = page;
  const [chosen, setChosen] = useState<{ id?: string; times: number }>({ times: 0 });
  // What the programme has changed in the category since it was loaded
  const [told, setTold] = useState<Partial<BonusCategory>>({});
  const [isPanelOpen, setIsPanelOpen] = useState<boolean>();
  const chat = useRef<LiveCommentsHandle>(null);
  const isFocused = useIsFocused();
  const isTablet = useIsTablet();

  const videos = record?.data ?? [];
  const category = record && { ...record.mentorship_category, ...told };
  const first = record?.first_unlocked_video;
  const video = videos.find(({ _id }) => _id === chosen.id) ?? (first?._id ? first : undefined);
  // What has been bought is open at once. The video on the page stays, though another one is the first by then
  useChanges('bonusPlan', () => {
    setChosen(now => ({ ...now, id: video?._id }));
    void page.reload();
  });
  useLiveEvents({
    [bonusPinned]: () => chat.current?.openModal(true),
    purchase_link_enabled_receiver: (change: Partial<BonusCategory>) => {
      const isOther =
        isAnother(change.mentorship_category_slug, slug) || isAnother(change._id, category?._id);
      if (!isOther) setTold(now => ({ ...now, ...change }));
    },
  });
  const links = useLinks();

  const headerRightView = () =>
    record && (
      <>
        {!!video?.video_url && (
          <HeaderIcon icon={chatIcon} label="Live Chat" action={() => chat.current?.openModal()} />
        )}
        <HeaderIcon icon={list} label="Videos" action={() => setIsPanelOpen(true)} />
      </>
    );
  return (
    <RecordPage
      shape="page"
      request={page}
      header={<Header text={category?.title} hideProfile rightView={headerRightView} />}
      hideCart
      isBusy={links.isOpening}
    >
      {category && (
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {!!video?.video_url && (
            <VideoPlayer
              key={`${video._id} ${chosen.times}`}
              url={video.video_url}
              focused={isFocused}
              size={{ height: 260 }}
            />
          )}
          {!video && <ListEmpty label="None of these videos is open to you yet" />}
          {!!video?.title && <MyText style={theme.main.title}>{video.title}</MyText>}
          <Offer
            html={category.banner_1_description}
            title={category.upgrade_button_1_text}
            link={category.upgrade_button_1_link}
          />
          <Offer
            html={category.banner_2_description}
            title={category.upgrade_button_2_text}
            link={category.upgrade_button_2_link}
          />
        </ScrollView>
      )}
      {category && (
        <>
          <BonusVideoPanel
            category={category}
            videos={videos}
            shown={video?._id}
            // Without a video to watch, the list shows how to get at them
            isVisible={isPanelOpen ?? !video}
            onClose={() => setIsPanelOpen(false)}
            onChoose={({ _id: id }) => {
              setIsPanelOpen(false);
              setChosen(({ times }) => ({ id, times: times + 1 }));
            }}
            onPlan={planId => {
              setIsPanelOpen(false);
              openScreen('bonusContentPlanInfo', { planId, slug });
            }}
          />
          {video && (
            <LiveCommentsSheet
              key={`${video._id} ${chosen.times}`}
              ref={chat}
              source={chatOfBonusVideo(video._id)}
              banner={
                category.is_purchase_link && (
                  <ChatBanner page={category} onOpen={() => links.openSigned(category.link)} />
                )
              }
              isOpenAtFirst
              flex={isTablet ? 0.53 : 0.56}
            />
          )}
        </>
      )}
    </RecordPage>
  );
}

/** Both ids have to be known for that. */
const isAnother = (id: string | undefined, own: string | undefined) =>
  id !== undefined && own !== undefined && !isSame(id, own);

type OfferProps = { html?: string; title?: string; link?: string };

const Offer = ({ html, title, link }: OfferProps) =>
  html ? (
    <>
      <HeadingWebview html={html} />
      {!!title && !!link && <NewGradientButton title={title} marginTop={0} onPress={() => gotoURL(link)} />}
    </>
  ) : null;

const styles = StyleSheet.create({ content: { padding: 10, paddingBottom: 50, gap: 15 } });
