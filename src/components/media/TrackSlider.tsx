import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { useSharedPlayer } from '@/core/platform/audio';
import { colors } from '@/core/theme';
import { ownColors } from '@/core/theme/colors';

import { Slider } from './Slider';
import { minutesAndSeconds } from './times';

type Props = {
  /** Where the member releases the thumb, in seconds. */
  moveTo?: (seconds: number) => void;
  /** The row whose audio plays, and this row: the slider follows the shared player only while they are the same. */
  currentPlaying?: string | number;
  thisTrack?: string | number;
  /** Follows whatever plays. */
  followsAlways?: boolean;
};

/** The position in the shared player's track, for screens with play buttons of their own. */
export function TrackSlider({ moveTo, currentPlaying, thisTrack, followsAlways = false }: Props) {
  const { position, duration } = useSharedPlayer();
  const isFollowing = followsAlways || currentPlaying === thisTrack;
  const [last, setLast] = useState({ position: 0, duration: 0 });
  if (isFollowing && (last.position !== position || last.duration !== duration))
    setLast({ position, duration });
  const whole = Math.floor(last.duration);
  return (
    <View style={[styles.row, { marginHorizontal: followsAlways ? 28 : 20 }]}>
      <MyText fontSize={12} color={colors.gray}>
        {minutesAndSeconds(last.position)}
      </MyText>
      <View style={styles.slider}>
        <Slider
          label="Position in the recording"
          value={last.position}
          max={whole}
          look={{ ...look, shadow: followsAlways ? colors.white : ownColors.trackThumbShadow }}
          onRelease={moveTo}
        />
      </View>
      <MyText fontSize={12} color={colors.gray}>
        {minutesAndSeconds(whole)}
      </MyText>
    </View>
  );
}

const look = { thumb: colors.silver, thumbSize: 11, run: colors.silver, rest: colors.gray, height: 4 };

const styles = StyleSheet.create({
  row: { width: '85%', flexDirection: 'row', alignItems: 'center' },
  slider: { flex: 1, marginHorizontal: 5 },
});
