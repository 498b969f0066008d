import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHasRested } from '@/components/lists/rest';
import { playerURL } from '@/core/config';
import { WebPage } from '@/core/platform/webPage';
import { colors } from '@/core/theme';

import { pageMessage } from './pageMessage';
import { useOneSound } from './useOneSound';
import { getScreenSizeForTab } from './useSize';
import { useWatching } from './useWatching';
import { VideoLoading } from './VideoNotice';
import { resumePoint, type WatchedVideo } from './videoReport';

type Props = {
  url?: string;
  width?: number;
  height?: number;
  borderRadius?: number;
  /** Whether the screen has focus: without it the video waits. */
  focused?: boolean;
  watched?: WatchedVideo;
  onHalfWatched?: () => void;
};

/** A video in the hosted player page. Another video or record is another player. */
export const Player = (props: Props) => <PagePlayer key={`${props.url} ${props.watched?.id}`} {...props} />;

function PagePlayer({ url, borderRadius = 0, focused = true, watched, onHalfWatched, ...size }: Props) {
  const window = useWindowDimensions();
  const { width = window.width - 20, height = getScreenSizeForTab(window.width) } = size;
  // Chosen once: a resume position that arrives later would load the page anew in the middle of the video
  const [page, setPage] = useState(() => ({ start: resumePoint(watched), count: 1 }));
  const [isLoading, setIsLoading] = useState(true);
  const hasRested = useHasRested();
  const { watching, follow } = useWatching({ video: watched, closing: 'page closed', onHalfWatched });
  /** Where the video is, while it plays. */
  const playsAt = useRef<number>(undefined);

  const hear = (text: string) => {
    const message = pageMessage(text);
    if (message?.type === 'onProgress') {
      const { played, playedSeconds: position } = message;
      if (playsAt.current === undefined) silenceOthers();
      playsAt.current = position;
      follow({ position, duration: played > 0 ? position / played : 0 });
    } else if (message?.type === 'onPause') {
      playsAt.current = undefined;
      watching.pause('page paused', { position: message.seconds, duration: message.duration });
    }
  };
  /** The page takes no orders: a fresh one waits where the video was. */
  const pause = () => {
    const start = playsAt.current;
    if (start === undefined) return;
    watching.leave('page closed');
    setPage(({ count }) => ({ start, count: count + 1 }));
    setIsLoading(true);
  };
  const silenceOthers = useOneSound(pause);
  const wait = useEffectEvent(pause);
  useEffect(() => {
    if (!focused) wait();
  }, [focused]);
  const begin = () => {
    playsAt.current = undefined;
    setTimeout(() => setIsLoading(false), 120);
  };
  return (
    <View style={[styles.box, { width, height, borderRadius }]}>
      {!!url && hasRested && (
        <WebPage
          key={page.count}
          uri={getUrl(url, page.start)}
          title="Video"
          style={styles.page}
          canScroll={false}
          isPrivate
          onLoadEnd={begin}
          onMessage={hear}
        />
      )}
      {isLoading && <VideoLoading />}
    </View>
  );
}

const getUrl = (url: string, start: number) =>
  `${playerURL}?video_url=${encodeURIComponent(url)}&bg_color=000${start > 0 ? `&seek_to=${start}` : ''}`;

const styles = StyleSheet.create({
  box: { maxWidth: '100%', overflow: 'hidden', backgroundColor: colors.black },
  page: { width: '100%', height: '100%', backgroundColor: colors.black },
});
