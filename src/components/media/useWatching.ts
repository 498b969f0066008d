import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { type Moment, type Reached, type WatchedVideo, Watching } from './videoReport';

type Options = {
  video?: WatchedVideo;
  /** How the player's last report is told. */
  closing: Moment;
  onHalfWatched?: () => void;
};

/**
 * Follows the video of one player as long as that exists: its last report goes out when the player closes, and when
 * the app leaves the screen, since the system may end it there without a word.
 */
export function useWatching({ video, closing, onHalfWatched }: Options) {
  const [watching] = useState(() => new Watching(video));
  const [isHalfVideoWatch, setIsHalfVideoWatch] = useState(false);

  useEffect(() => {
    const leave = () => watching.leave(closing);
    const app = AppState.addEventListener('change', state => state === 'background' && leave());
    return () => {
      app.remove();
      leave();
    };
  }, [watching, closing]);

  const onHalfVideoWatched = useEffectEvent(() => onHalfWatched?.());
  useEffect(() => {
    if (isHalfVideoWatch) onHalfVideoWatched();
  }, [isHalfVideoWatch]);

  const follow = (reached: Reached) => {
    watching.follow(reached);
    if (reached.duration > 0 && reached.position >= reached.duration / 2) setIsHalfVideoWatch(true);
  };
  return { watching, follow };
}
