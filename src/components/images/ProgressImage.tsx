import { Image, type ImageContentFit } from 'expo-image';
import { type ReactNode, useState } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { colors } from '@/core/theme';

export type Size = { width: number; height: number };
/** A full address, or a picture of the app. */
export type PictureSource = { uri?: string } | number;
type Props = {
  source: PictureSource;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  onLoad?: (natural: Size) => void;
  indicatorProps?: ActivityIndicatorProps;
  /** What the picture shows, for those who can't see it. */
  alt?: string;
  children?: ReactNode;
};

const fits: Record<NonNullable<Props['resizeMode']>, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

/** A picture from the server: kept once loaded, with an indicator until then. */
export function ProgressImage(props: Props) {
  const {
    source,
    style,
    imageStyle,
    resizeMode = 'cover',
    onLoad,
    indicatorProps,
    alt = '',
    children,
  } = props;
  const [settled, setSettled] = useState<string | number>();
  const address = typeof source === 'number' ? source : source.uri;
  return (
    <View style={[styles.frame, style]}>
      <Image
        source={source}
        style={[StyleSheet.absoluteFill, imageStyle]}
        contentFit={fits[resizeMode]}
        alt={alt}
        onLoad={event => onLoad?.({ width: event.source.width, height: event.source.height })}
        onLoadEnd={() => setSettled(address)}
      />
      {typeof address === 'string' && address !== '' && settled !== address && (
        <ActivityIndicator style={StyleSheet.absoluteFill} color={colors.golden} {...indicatorProps} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
