import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';

/** A browser does not count lines: the height tells. */
export function useLineCount(style: StyleProp<TextStyle>) {
  const [lines, setLines] = useState(1);
  const { lineHeight, fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const measure: Pick<TextProps, 'onTextLayout' | 'onLayout'> = {
    onLayout: event => setLines(Math.round(event.nativeEvent.layout.height / (lineHeight ?? fontSize * 1.2))),
  };
  return { lines, measure };
}
