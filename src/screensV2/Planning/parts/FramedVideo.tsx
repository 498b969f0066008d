import { StyleSheet, View } from 'react-native';

import { Player } from '@/components/media/Player';
import { colors } from '@/core/theme';

/** A video of the programme in a golden frame; nothing without an address. */
export const FramedVideo = ({ url, height = 235 }: { url?: string; height?: number }) =>
  url ? (
    <View style={styles.frame}>
      <Player url={url} height={height} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: colors.golden, borderRadius: 10, overflow: 'hidden' },
});
