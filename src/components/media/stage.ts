import type { VideoPlayer } from 'expo-video';
import type { ReactNode } from 'react';

import type { Captions } from './vimeo';

/** What the video's place offers to its controls. */
export type Stage = { hasCaptions: boolean; isFullScreen: boolean; toggleFullScreen: () => void };

export type StageProps = {
  player: VideoPlayer;
  pip: boolean;
  subtitles: boolean;
  /** Captions beside the stream; phones find them in it. */
  captions: Captions[];
  onFirstFrame: () => void;
  children: (stage: Stage) => ReactNode;
};
