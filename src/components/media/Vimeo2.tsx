import { lazy, Suspense, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import playButton from '@/assets/icons/playbtn.png';
import { Touchable } from '@/components/buttons/Touchable';
import { colors } from '@/core/theme';

import { useLookUp } from './useLookUp';
import { VideoError, VideoLoading } from './VideoNotice';
import { VimeoEmbed } from './VimeoEmbed';
import type { WatchedVideo } from './videoReport';
import { getStream, type Stream } from './vimeo';

// The video package is large: it comes with the first video that is played
const StreamVideo = lazy(async () => ({ default: (await import('./StreamVideo')).StreamVideo }));

type Props = {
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

/** A video on Vimeo in the app's own player. Another video or record is another player. */
export const Vimeo2 = (props: Props) => (
  <VimeoVideoPlayer key={`${props.url} ${props.watched?.id}`} {...props} />
);

function VimeoVideoPlayer({ url, focused, pip, watched, onHalfWatched, onPlayed }: Props) {
  const { height } = useWindowDimensions();
  const video = useLookUp(url);
  const [stream, setStream] = useState<Stream | 'loading'>();
  const [hasPicture, setHasPicture] = useState(false);
  const isPlaying = typeof stream === 'object';

  const load = async () => {
    if (!video?.id) return;
    setStream('loading');
    const found = await getStream(video.id);
    setStream(found);
    if (typeof found === 'object') onPlayed?.();
  };
  const size = video?.aspectRatio ? { aspectRatio: video.aspectRatio } : styles.unknown;
  return (
    <View style={[styles.box, size, { maxHeight: height * 0.9 }]}>
      {isPlaying && (
        <Suspense fallback={null}>
          <StreamVideo
            {...{ focused, pip, watched, onHalfWatched }}
            url={stream.url}
            captions={stream.captions}
            onFirstFrame={() => setHasPicture(true)}
            onError={() => setStream('missing')}
          />
        </Suspense>
      )}
      {stream === 'missing' && <VideoError />}
      {stream === 'unreachable' && (
        <VimeoEmbed {...{ focused, watched, onHalfWatched }} videoId={video?.id ?? ''} />
      )}
      {stream === undefined && video && <Poster address={video.poster} onPress={load} />}
      {(!video || stream === 'loading' || (isPlaying && !hasPicture)) && <VideoLoading />}
    </View>
  );
}

const Poster = ({ address, onPress }: { address: string; onPress: () => Promise<void> }) => (
  <Touchable style={styles.poster} onPress={onPress} aria-label="Play the video">
    {address !== '' && <Image source={{ uri: address }} style={StyleSheet.absoluteFill} resizeMode="cover" />}
    <View style={styles.circle}>
      <Image source={playButton} style={styles.playButton} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  box: { width: '100%', backgroundColor: colors.black, overflow: 'hidden' },
  unknown: { minHeight: 260 },
  poster: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 50, height: 50, borderRadius: 25, backgroundColor: colors.white },
  playButton: { width: 50, height: 50, tintColor: colors.golden },
});
