import { useState } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

/** How many lines a text takes: spread `measure` over it. */
export function useLineCount(_style: StyleProp<TextStyle>) {
  const [lines, setLines] = useState(1);
  const measure: Pick<TextProps, 'onTextLayout' | 'onLayout'> = {
    onTextLayout: event => setLines(event.nativeEvent.lines.length),
  };
  return { lines, measure };
}
