import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export type IconProps = {
  source: ImageSourcePropType;
  size: number;
  /** Of the whole sign. */
  color: string;
  style?: StyleProp<ViewStyle>;
};
