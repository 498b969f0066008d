import { StyleSheet, View } from 'react-native';

import pause from '@/assets/icons/pause.png';
import play from '@/assets/icons/play.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { BoxView } from '@/components/layout/boxes';
import { TrackSlider } from '@/components/media/TrackSlider';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { sharedPlayer, useSharedPlayer } from '@/core/platform/audio';
import type { ProgrammeRecording } from '@/core/records/programme';
import { colors, theme } from '@/core/theme';

import { oneLine } from './oneLine';
import { RecordingPills } from './RecordingPills';

type Props = {
  recording: ProgrammeRecording;
  /** The recording whose sound was started last. */
  started: string;
  onStart: (id: string) => void;
};

/** A recording of a consultant, with its film and its sound. */
export function ConsultantCard({ recording, ...sound }: Props) {
  const { title, recording_date: date, video_url: film, short_description: text } = recording;
  return (
    <BoxView style={styles.card} role="group" aria-label={title}>
      <MyText style={theme.main.title} numberOfLines={2}>
        {title}
      </MyText>
      {!!date && <MyText style={theme.main.miniDesc}>{date}</MyText>}
      {!!film && <VideoPlayer url={film} vimeoIn="frame" size={{ height: 200 }} />}
      {!!text && <MyText style={theme.main.description}>{oneLine(text)}</MyText>}
      {!!recording.audio_recording && <Sound recording={recording} {...sound} />}
      <RecordingPills recording={recording} />
    </BoxView>
  );
}

function Sound({ recording, started, onStart }: Props) {
  const { _id: id, audio_recording: audio = '' } = recording;
  const { state, track } = useSharedPlayer();
  const isOwn = started === id && track?.url === Imagesdomain + audio;
  const isPlaying = isOwn && (state === 'playing' || state === 'loading');

  const playIconClick = async () => {
    if (isPlaying) return sharedPlayer.pause();
    if (!isOwn) {
      onStart(id);
      sharedPlayer.reset();
      await sharedPlayer.add({ id: '1', url: Imagesdomain + audio, title: '', artist: '', album: '' });
    }
    sharedPlayer.play();
  };
  const moveTo = async (seconds: number) => {
    if (!isOwn) return;
    await sharedPlayer.seekTo(seconds);
    sharedPlayer.play();
  };
  return (
    <View style={styles.sound}>
      <Touchable
        hitSlop={theme.main.hitSlop}
        aria-label={isPlaying ? 'Pause the audio' : 'Play the audio'}
        onPress={playIconClick}
      >
        <Icon source={isPlaying ? pause : play} size={22} color={colors.golden} />
      </Touchable>
      <TrackSlider currentPlaying={isOwn ? id : ''} thisTrack={id} moveTo={moveTo} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginTop: 10, gap: 6 },
  sound: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
});
