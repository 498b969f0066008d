import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import welcome from '@/assets/brand/welcome-bg.png';
import { colors } from '@/core/theme';

type Props = {
  children?: ReactNode;
  localImage?: ImageSourcePropType;
  /** 0 shows the picture sharp, without the veil. */
  blurRadius?: number;
  isInBottomTab?: boolean;
  /** Replaces the safe area's lower padding. */
  pb?: number;
};

/** The root of the screens before sign-in: a blurred picture under a dark veil. */
export function RootImageView({
  children,
  localImage = welcome,
  blurRadius = 10,
  isInBottomTab = false,
  pb = 0,
}: Props) {
  const { top, left, right, bottom } = useSafeAreaInsets();
  const padding = {
    paddingTop: top,
    paddingLeft: left,
    paddingRight: right,
    paddingBottom: pb || (isInBottomTab ? 0 : bottom),
  };
  return (
    <View style={styles.root}>
      <Image
        source={localImage}
        style={[styles.picture, blurRadius !== 0 && styles.blurred]}
        resizeMode="cover"
        blurRadius={blurRadius}
        aria-hidden
      />
      <View style={[styles.fill, padding, blurRadius !== 0 && styles.veil]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  // Its edges would show the black beneath it
  blurred: { transform: [{ scale: 1.1 }] },
  fill: { flex: 1 },
  veil: { backgroundColor: `${colors.black}88` },
});
