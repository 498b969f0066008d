import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

import { VimeoBox, type VimeoProps } from './VimeoBox';

type Props = Omit<VimeoProps, 'onHalfWatched'> & { footer?: () => ReactNode };

const videoShape = (aspectRatio?: number) => [
  styles.video,
  aspectRatio ? { aspectRatio } : { minHeight: 245 },
];

/** A mission's video as a card, with more about it below. */
export const VimeoForMission = ({ footer, ...video }: Props) => (
  <View style={styles.card}>
    <VimeoBox {...video} controls="tap" style={videoShape} />
    {footer?.()}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.boxColor, padding: 10, borderRadius: 10, marginHorizontal: 10 },
  video: { borderRadius: 5 },
});
