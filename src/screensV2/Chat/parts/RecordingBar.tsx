import { StyleSheet, View } from 'react-native';

import { CrossBtn } from '@/components/layout/CrossBtn';
import { minutesAndSeconds } from '@/components/media/times';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { longestNote } from '../hooks/useComposer';

type Props = { elapsed: number; onClose: () => unknown };

/** Takes the place of the field while a voice note is recorded: how long it is, and how long it may get. */
export const RecordingBar = ({ elapsed, onClose }: Props) => (
  <View style={styles.row} role="group" aria-label="Recording">
    <View style={styles.time}>
      <MyText>{minutesAndSeconds(elapsed / 1000)}</MyText>
    </View>
    <View style={styles.bar}>
      <View style={[styles.done, { width: `${Math.min(1, elapsed / longestNote) * 100}%` }]} />
    </View>
    <CrossBtn aria-label="Discard the voice note" onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, gap: 8 },
  time: { width: 50, alignItems: 'center' },
  bar: { flex: 1, height: 4, borderRadius: 2, backgroundColor: colors.backgorund4, overflow: 'hidden' },
  done: { height: 4, backgroundColor: colors.golden },
});
