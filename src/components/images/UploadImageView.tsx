import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import upload from '@/assets/icons/newUpload.png';
import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

type Props = {
  onPress?: () => void;
  /** The recommended size of the picture, in words. */
  size?: string;
  bgColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** The tile that adds a picture. */
export const UploadImageView = ({ onPress, size, bgColor = colors.box2, style }: Props) => (
  <Touchable
    style={[styles.tile, { backgroundColor: bgColor }, style]}
    aria-label="Add a picture"
    onPress={onPress}
  >
    <Image source={upload} style={styles.icon} tintColor={colors.golden} />
    <MyText
      fontSize={10}
      color={colors.gray}
      align="center"
      maxFontSizeMultiplier={1.2}
      style={styles.caption}
    >
      Recommended Size ({size})
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { width: 110, height: 110, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 35, height: 35 },
  caption: { marginTop: 5 },
});
