import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import type { Text } from 'react-native';

export const countsCutLines: boolean = true;

/** A browser does not count lines: the height of the content tells. */
export function useLineCount(text: string) {
  const ref = useRef<ComponentRef<typeof Text>>(null);
  const [lines, setLines] = useState(1);
  useLayoutEffect(() => {
    const node = ref.current as unknown as HTMLElement | null;
    if (!node || !text) return;
    const count = () => {
      const { lineHeight, fontSize } = getComputedStyle(node);
      setLines(Math.round(node.scrollHeight / (parseFloat(lineHeight) || parseFloat(fontSize) * 1.2)));
    };
    count();
    const observer = new ResizeObserver(count);
    observer.observe(node);
    return () => observer.disconnect();
  }, [text]);
  return { lines, measure: { ref } };
}
