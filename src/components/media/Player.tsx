import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHasRested } from '@/components/lists/rest';
import { playerURL } from '@/core/config';
import { WebPage } from '@/core/platform/webPage';
import { colors } from '@/core/theme';

import { pageMessage } from './pageMessage';
import { getScreenSizeForTab } from './useSize';
import { useWatching } from './useWatching';
import { VideoLoading } from './VideoNotice';
import { resumePoint, type WatchedVideo } from './videoReport';

type Props = {
  url?: string;
  width?: number;
  height?: number;
  borderRadius?: number;
  watched?: WatchedVideo;
  onHalfWatched?: () => void;
};

/** A video in the hosted player page. Another video or record is another player. */
export const Player = (props: Props) => <PagePlayer key={`${props.url} ${props.watched?.id}`} {...props} />;

function PagePlayer({ url, borderRadius = 0, watched, onHalfWatched, ...size }: Props) {
  const window = useWindowDimensions();
  const { width = window.width - 20, height = getScreenSizeForTab(window.width) } = size;
  // Made once: a resume position that arrives later would load the page anew in the middle of the video
  const [address] = useState(() => getUrl(url, watched));
  const [isLoading, setIsLoading] = useState(true);
  const hasRested = useHasRested();
  const { watching, follow } = useWatching({ video: watched, closing: 'page closed', onHalfWatched });

  const hear = (text: string) => {
    const message = pageMessage(text);
    if (message?.type === 'onProgress') {
      const { played, playedSeconds: position } = message;
      follow({ position, duration: played > 0 ? position / played : 0 });
    } else if (message?.type === 'onPause') {
      watching.pause('page paused', { position: message.seconds, duration: message.duration });
    }
  };
  return (
    <View style={[styles.box, { width, height, borderRadius }]}>
      {address && hasRested && (
        <WebPage
          uri={address}
          title="Video"
          style={styles.page}
          canScroll={false}
          isPrivate
          onLoadEnd={() => setTimeout(() => setIsLoading(false), 120)}
          onMessage={hear}
        />
      )}
      {isLoading && <VideoLoading />}
    </View>
  );
}

function getUrl(url: string | undefined, watched: WatchedVideo | undefined) {
  const start = resumePoint(watched);
  return (
    url &&
    `${playerURL}?video_url=${encodeURIComponent(url)}&bg_color=000${start > 0 ? `&seek_to=${start}` : ''}`
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', overflow: 'hidden', backgroundColor: colors.black },
  page: { width: '100%', height: '100%', backgroundColor: colors.black },
});
