import { Image, type ImageStyle, type StyleProp } from 'react-native';

import type { IconProps } from './iconProps';

/** One of the app's signs in one colour, beside a text that says what it means. */
export const Icon = ({ source, size, color, style }: IconProps) => (
  <Image
    source={source}
    style={[{ width: size, height: size }, style as StyleProp<ImageStyle>]}
    resizeMode="contain"
    tintColor={color}
  />
);
