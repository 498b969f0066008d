import { type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { StageProps } from './stage';

/** The picture, with what lies over it. Full screen is the system's own player. */
export function VideoStage({ player, pip, subtitles, onFirstFrame, children }: StageProps) {
  const [view, setView] = useState<VideoView | null>(null);
  const hasCaptions = useSubtitles(player, subtitles);
  const toggleFullScreen = () => void view?.enterFullscreen().catch(() => {});
  return (
    <>
      <VideoView
        ref={setView}
        player={player}
        style={StyleSheet.absoluteFill}
        nativeControls={false}
        contentFit="contain"
        fullscreenOptions={{ enable: true, orientation: 'landscape', autoExitOnRotate: true }}
        allowsPictureInPicture={pip}
        startsPictureInPictureAutomatically={pip}
        onFirstFrameRender={onFirstFrame}
      />
      {children({ hasCaptions, isFullScreen: false, toggleFullScreen })}
    </>
  );
}

/** Shows the stream's captions in the language that it marks as its own, or none. */
function useSubtitles(player: VideoPlayer, areShown: boolean) {
  const [tracks, setTracks] = useState(player.availableSubtitleTracks);
  useEffect(() => {
    const listener = player.addListener('availableSubtitleTracksChange', change =>
      setTracks(change.availableSubtitleTracks),
    );
    return () => listener.remove();
  }, [player]);
  useEffect(() => {
    showTrack(player, areShown ? (tracks.find(track => track.isDefault) ?? tracks[0]) : undefined);
  }, [player, areShown, tracks]);
  return tracks.length > 0;
}

function showTrack(player: VideoPlayer, track?: VideoPlayer['subtitleTrack']) {
  player.subtitleTrack = track ?? null;
}
