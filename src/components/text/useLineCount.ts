import { useState } from 'react';

/** A cut text counts only the lines that are left: what counts all of them is a copy that is not cut. */
export const countsCutLines: boolean = false;

/** How many lines a text takes: spread `measure` over it. */
export function useLineCount(_text: string, _lineHeight: number) {
  const [lines, setLines] = useState(1);
  const measure = {
    onTextLayout: (event: { nativeEvent: { lines: object[] } }) => setLines(event.nativeEvent.lines.length),
  };
  return { lines, measure };
}
