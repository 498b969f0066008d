import type { StreamOptions } from './useStream';
import { leavesScreen, useStream } from './useStream';
import { VideoControls } from './VideoControls';
import { VideoStage } from './VideoStage';
import type { Captions } from './vimeo';

type Props = StreamOptions & { captions: Captions[]; onFirstFrame: () => void };

/** A playing stream under the app's own controls. */
export function StreamVideo({ captions, onFirstFrame, ...options }: Props) {
  const { player, playerRef, state, setState, onFirstFrame: start } = useStream(options);
  const { focused, pip = true } = options;
  if (leavesScreen && !focused) return null;
  return (
    <VideoStage
      player={player}
      pip={pip}
      subtitles={state.subtitles}
      captions={captions}
      onFirstFrame={() => {
        start();
        onFirstFrame();
      }}
    >
      {stage => <VideoControls state={state} setState={setState} playerRef={playerRef} stage={stage} />}
    </VideoStage>
  );
}
