import { lazy, Suspense, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { colors } from '@/core/theme';

import { PlayCircle } from './PlayCircle';
import type { ControlsKind } from './stage';
import { useLookUp } from './useLookUp';
import { VideoError, VideoLoading } from './VideoNotice';
import { VimeoEmbed } from './VimeoEmbed';
import type { WatchedVideo } from './videoReport';
import { getStream, type Stream, type VimeoVideo } from './vimeo';

// The video package is large: it comes with the first video that is played
const StreamVideo = lazy(async () => ({ default: (await import('./StreamVideo')).StreamVideo }));

/** What all players of a video on Vimeo take. */
export type VimeoProps = {
  /** The video's address on Vimeo. */
  url: string;
  /** Whether the screen has focus: without it the video waits. */
  focused: boolean;
  /** Whether the video plays on, in a small window, when the member leaves the app. */
  pip?: boolean;
  watched?: WatchedVideo;
  onHalfWatched?: () => void;
  /** The stream's address is known. */
  onPlayed?: () => void;
};

type Props = VimeoProps & {
  controls: ControlsKind;
  /** The box that the video fills, for the video's own shape when that is known. */
  style: (aspectRatio?: number) => StyleProp<ViewStyle>;
  posterFit?: 'cover' | 'contain';
};

/** A video on Vimeo: its poster first, and on a tap its stream. Another video or record is another player. */
export function VimeoBox(props: Props) {
  const [tries, setTries] = useState(1);
  const key = `${props.url} ${props.watched?.id} ${tries}`;
  return <Video key={key} {...props} onRetry={() => setTries(tries + 1)} />;
}

type VideoProps = Props & { onRetry: () => void };

function Video({ url, onPlayed, onRetry, controls, style, posterFit = 'cover', ...playing }: VideoProps) {
  const video = useLookUp(url);
  const [stream, setStream] = useState<Stream | 'loading'>();
  const [hasPicture, setHasPicture] = useState(false);
  const isPlaying = typeof stream === 'object';

  const load = async () => {
    if (!video?.id) return setStream('missing');
    setStream('loading');
    const found = await getStream(video.id);
    setStream(found);
    if (typeof found === 'object') onPlayed?.();
  };
  return (
    <View style={[styles.box, style(video?.aspectRatio)]}>
      {isPlaying && (
        <Suspense fallback={null}>
          <StreamVideo
            {...playing}
            url={stream.url}
            captions={stream.captions}
            controls={controls}
            onFirstFrame={() => setHasPicture(true)}
            onError={() => setStream('missing')}
          />
        </Suspense>
      )}
      {stream === 'missing' && <VideoError onRetry={onRetry} />}
      {stream === 'unreachable' && <VimeoEmbed {...playing} videoId={video?.id ?? ''} onRetry={onRetry} />}
      {stream === undefined && video && <Poster video={video} fit={posterFit} onPress={load} />}
      {(!video || stream === 'loading' || (isPlaying && !hasPicture)) && <VideoLoading />}
    </View>
  );
}

type PosterProps = { video: VimeoVideo; fit: 'cover' | 'contain'; onPress: () => Promise<void> };

const Poster = ({ video, fit, onPress }: PosterProps) => (
  <Touchable style={styles.poster} onPress={onPress} aria-label="Play the video">
    {video.poster !== '' && (
      <ProgressImage source={{ uri: video.poster }} style={StyleSheet.absoluteFill} resizeMode={fit} />
    )}
    <PlayCircle />
  </Touchable>
);

const styles = StyleSheet.create({
  box: { width: '100%', backgroundColor: colors.black, overflow: 'hidden' },
  poster: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
