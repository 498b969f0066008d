import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { IconProps } from './iconProps';

/** A mask instead of a filter over a picture: rows with many signs scroll much more smoothly. */
export function Icon({ source, size, color, style }: IconProps) {
  const { uri } = source as { uri: string };
  const mask = {
    maskImage: `url("${uri}")`,
    maskSize: 'contain',
    maskRepeat: 'no-repeat',
    maskPosition: 'center',
  };
  const box = { width: size, height: size, flexShrink: 0, backgroundColor: color };
  return <div style={{ ...box, ...mask, ...(StyleSheet.flatten(style) as CSSProperties | undefined) }} />;
}
