import type VimeoPlayer from '@vimeo/player';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VimeoEmbedProps } from './stage';
import { useOneSound } from './useOneSound';
import { useWatching } from './useWatching';
import { VideoError, VideoLoading } from './VideoNotice';
import { resumePoint } from './videoReport';
import { playerPage } from './vimeo';

type Told = { seconds: number; duration: number };

/**
 * Vimeo's own player in the page, for browsers, which may not read its player pages. Tried with a page that speaks its
 * messages, not with Vimeo itself: that could not be reached while this was written.
 */
export function VimeoEmbed({ videoId, focused, watched, onHalfWatched, onRetry }: VimeoEmbedProps) {
  const { watching, follow } = useWatching({ video: watched, closing: 'stream', onHalfWatched });
  const [box, setBox] = useState<HTMLElement | null>(null);
  const [player, setPlayer] = useState<VimeoPlayer>();
  const [hasFailed, setHasFailed] = useState(!new URL(playerPage(videoId)).hostname.endsWith('vimeo.com'));

  const silenceOthers = useOneSound(() => void player?.pause());
  const begin = useEffectEvent((made: VimeoPlayer) => {
    made.on('play', silenceOthers);
    made.on('timeupdate', ({ seconds, duration }: Told) => follow({ position: seconds, duration }));
    made.on('pause', ({ seconds, duration }: Told) =>
      watching.pause('stream', { position: seconds, duration }),
    );
    made.on('ended', ({ duration }: Told) => watching.end('stream', duration));
    void made.setCurrentTime(resumePoint(watched)).catch(() => {});
  });
  useEffect(() => {
    if (!box || hasFailed) return;
    let made: VimeoPlayer | undefined;
    let isOpen = true;
    void import('@vimeo/player')
      .then(async ({ default: Player }) => {
        if (!isOpen) return;
        made = new Player(box, { id: Number(videoId), responsive: true, autoplay: true });
        await made.ready();
        begin(made);
        setPlayer(made);
      })
      .catch(() => setHasFailed(true));
    return () => {
      isOpen = false;
      void made?.destroy();
    };
  }, [box, videoId, hasFailed]);
  useEffect(() => {
    if (!focused) void player?.pause();
  }, [player, focused]);

  if (hasFailed) return <VideoError onRetry={onRetry} />;
  return (
    <>
      <View
        ref={element => setBox(element as unknown as HTMLElement | null)}
        style={StyleSheet.absoluteFill}
      />
      {!player && <VideoLoading />}
    </>
  );
}
