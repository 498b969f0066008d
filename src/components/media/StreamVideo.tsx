import type { ControlsKind } from './stage';
import { TapControls } from './TapControls';
import { leavesScreen, type StreamOptions, useStream } from './useStream';
import { VideoControls } from './VideoControls';
import { VideoStage } from './VideoStage';
import type { Captions } from './vimeo';

type Props = StreamOptions & { controls: ControlsKind; captions: Captions[]; onFirstFrame: () => void };

/** A playing stream under its controls. */
export function StreamVideo({ controls, captions, onFirstFrame, ...options }: Props) {
  const { player, onFirstFrame: start, ...control } = useStream(options);
  const { focused, pip = true } = options;
  if (leavesScreen && !focused) return null;
  return (
    <VideoStage
      player={player}
      pip={pip}
      subtitles={controls === 'full' && control.state.subtitles}
      captions={captions}
      onFirstFrame={() => {
        start();
        onFirstFrame();
      }}
    >
      {stage =>
        controls === 'full' ? (
          <VideoControls {...control} stage={stage} />
        ) : (
          <TapControls {...control} hasSeekBar={controls === 'tap and seek'} />
        )
      }
    </VideoStage>
  );
}
