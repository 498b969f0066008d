import type { ImageStyle, StyleProp } from 'react-native';

export type Size = { width: number; height: number };
/** A full address, or a picture of the app. */
export type PictureSource = { uri?: string } | number;

export type PictureProps = {
  source: PictureSource;
  fit: 'cover' | 'contain' | 'fill' | 'none';
  /** What it shows, for those who can't see it; nothing when it only decorates. */
  alt?: string;
  style?: StyleProp<ImageStyle>;
  onLoad?: (natural: Size) => void;
  onFailed?: () => void;
};
