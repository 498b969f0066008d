import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import type { Text } from 'react-native';

export const countsCutLines: boolean = true;

// One for all texts: a list has hundreds
const counts = new Map<Element, () => void>();
const resized = new ResizeObserver(entries => {
  for (const { target } of entries) counts.get(target)?.();
});

/** A browser does not count lines: the height of the content tells. */
export function useLineCount(text: string, lineHeight: number) {
  const ref = useRef<ComponentRef<typeof Text>>(null);
  const [lines, setLines] = useState(1);
  useLayoutEffect(() => {
    const node = ref.current as unknown as HTMLElement | null;
    if (!node || !text) return;
    const count = () => setLines(Math.round(node.scrollHeight / lineHeight));
    count();
    counts.set(node, count);
    resized.observe(node);
    return () => {
      counts.delete(node);
      resized.unobserve(node);
    };
  }, [text, lineHeight]);
  return { lines, measure: { ref } };
}
