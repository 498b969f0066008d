import { Image, StyleSheet, View } from 'react-native';

import playButton from '@/assets/icons/playbtn.png';
import { colors } from '@/core/theme';

/** The sign on a video that waits for a tap. */
export const PlayCircle = () => (
  <View style={styles.circle}>
    <Image source={playButton} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  circle: { width: 50, height: 50, borderRadius: 25, backgroundColor: colors.white },
  button: { width: 50, height: 50, tintColor: colors.golden },
});
