import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

/** Covers a player until there is something to see. */
export const VideoLoading = () => (
  <View style={styles.layer}>
    <Spinner color={colors.white} size="large" />
  </View>
);

/** Stands in place of a video that can't be played. */
export const VideoError = () => (
  <View style={styles.layer} role="alert">
    <MyText type="B" fontSize={20}>
      Sorry
    </MyText>
    <MyText fontSize={16}> Something Went Wrong</MyText>
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
});
