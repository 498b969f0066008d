import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import list from '@/assets/icons/list.png';
import live from '@/assets/icons/live.png';
import { Tabs } from '@/components/buttons/Tabs';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Html } from '@/components/html/Html';
import { Header } from '@/components/layout/Header';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { RecordPage } from '@/components/layout/RecordPage';
import { LiveEventPlayer2 } from '@/components/media/LiveEventPlayer';
import { SidePanel } from '@/components/sheets/SidePanel';
import { ListEmpty } from '@/components/states/ListEmpty';
import { MyText } from '@/components/text/MyText';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';
import { gotoURL } from '@/core/platform/openAddress';
import { colors, theme } from '@/core/theme';
import { customStyleForRenderHTML } from '@/core/theme/html';
import { type LiveCommentsHandle, PastCommentsSheet } from '@/screensV2/LiveComments';

import { portalCategory } from '../api';
import { chatOfCategory } from '../chats';
import { useLinks } from '../hooks/useLinks';
import { BannerList } from '../parts/BannerList';
import { CardColumn } from '../parts/CardColumn';
import { ChatBanner } from '../parts/ChatBanner';
import { QuestionButton } from '../parts/QuestionButton';
import type { PortalCategoryPage, PortalVideo } from '../records';

/** The member watches the videos of a portal's category, and goes on to its other categories. */
export function LiveEventDetailCategory({ route }: ScreenProps<'portaDetailCategory'>) {
  const { eventId, categoryId } = route.params;
  const [shown, setShown] = useState({ categoryId, isChatOpen: false });
  return <CategoryPage key={shown.categoryId} eventId={eventId} {...shown} onChoose={setShown} />;
}

/** An open chat stays open in the next category. */
type Shown = { categoryId: string; isChatOpen: boolean };
type Props = Shown & { eventId: string; onChoose: (next: Shown) => void };

function CategoryPage({ eventId, categoryId, isChatOpen, onChoose }: Props) {
  const { record, state, reload } = useRecord(
    portalCategory,
    { kestrix_event_id: eventId, event_category_id: categoryId },
    { isOnce: true },
  );
  const portal = record?.member_kestrix_event;
  const category = portal?.kestrix_event_category;
  const videos = category?.videos ?? [];
  const [chosen, setChosen] = useState<string>();
  const video = videos.find(({ _id }) => _id === chosen) ?? videos[0];
  const links = useLinks(video);
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  const chat = useRef<LiveCommentsHandle>(null);

  const headerRightView = () =>
    portal && (
      <>
        {video?.is_chat_enable && (
          <HeaderIcon icon={live} label="Chat" action={() => chat.current?.openModal()} />
        )}
        <HeaderIcon icon={list} label="Videos" action={() => setIsPanelOpen(true)} />
      </>
    );
  return (
    <RecordPage
      shape="page"
      request={{ record, state, reload }}
      header={<Header text={(video ?? category)?.title} hideProfile rightView={headerRightView} />}
      hideCart
      isBusy={links.isOpening}
    >
      {video && (
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Media key={video._id} video={video} />
          <QuestionButton video={video} title="Portal" />
          <BannerList banners={video} onOpen={links.openUrl} />
          <HeadingWebview html={video.detail_description} />
        </ScrollView>
      )}
      {portal && !video && <ListEmpty />}
      {portal && (
        <>
          <VideoPanel
            portal={portal}
            video={video?._id}
            isVisible={isPanelOpen}
            onClose={() => setIsPanelOpen(false)}
            onVideo={setChosen}
            onCategory={id => onChoose({ categoryId: id, isChatOpen: chat.current?.isOpen() ?? false })}
          />
          <PastCommentsSheet
            ref={chat}
            source={chatOfCategory(categoryId, portal.is_chat_enable)}
            banner={portal.is_purchase_link && <ChatBanner page={portal} onOpen={gotoURL} />}
            isOpenAtFirst={isChatOpen}
            flex={0.63}
          />
        </>
      )}
    </RecordPage>
  );
}

/** Some videos are an embed code, others a text with what there is to see. */
function Media({ video: { video_url, short_description } }: { video: PortalVideo }) {
  const width = useWindowDimensions().width - 20;
  if (!video_url) return null;
  if (video_url.includes('<iframe')) return <LiveEventPlayer2 code={video_url} />;
  return (
    <>
      {!!short_description && <MyText style={theme.main.description}>{short_description}</MyText>}
      <Html html={video_url} width={width} tags={customStyleForRenderHTML} baseStyle={styles.text} />
    </>
  );
}

type PanelProps = {
  portal: PortalCategoryPage;
  /** The one on the page. */
  video?: string;
  isVisible: boolean;
  onClose: () => void;
  onVideo: (id: string) => void;
  onCategory: (id: string) => void;
};

/** The videos beside this one, and the portal's other categories. */
function VideoPanel({ portal, video = '', isVisible, onClose, onVideo, onCategory }: PanelProps) {
  const [tab, setTab] = useState(0);
  const { session_heading, categories_list_heading, images, kestrix_event_category: category } = portal;
  const choose = (report: (id: string) => void) => (row: { _id: string }) => {
    onClose();
    report(row._id);
  };
  return (
    <SidePanel title={category?.title ?? ''} isVisible={isVisible} onClose={onClose}>
      <View style={styles.tabs}>
        <Tabs
          list={[{ title: session_heading || 'Videos' }, { title: categories_list_heading || 'Categories' }]}
          tab={tab}
          changeTab={setTab}
        />
      </View>
      {tab === 0 ? (
        <CardColumn
          rows={category?.videos}
          imageOf={({ image, images: more }) => (image?.thumbnail_2 ? image : more)}
          selected={video}
          onChoose={choose(onVideo)}
        />
      ) : (
        <CardColumn
          rows={portal.categories}
          imageOf={({ image }) => (image?.thumbnail_2 ? image : images)}
          selected={category?._id ?? ''}
          onChoose={choose(onCategory)}
        />
      )}
    </SidePanel>
  );
}

const styles = StyleSheet.create({
  content: { padding: 10, paddingBottom: 50, gap: 15 },
  text: { color: colors.white, fontFamily: theme.fonts.light },
  tabs: { paddingHorizontal: 10 },
});
