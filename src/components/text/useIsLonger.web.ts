import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import type { Text } from 'react-native';

import type { UseIsLonger } from './isLonger';

export const countsCutLines: boolean = true;

// One for all texts: a list has hundreds
const checks = new Map<Element, () => void>();
const resized = new ResizeObserver(entries => {
  for (const { target } of entries) checks.get(target)?.();
});

/** A browser does not count lines: the height of the content tells. */
export const useIsLonger: UseIsLonger = (text, most, lineHeight) => {
  const ref = useRef<ComponentRef<typeof Text>>(null);
  const [isLonger, setIsLonger] = useState(false);
  useLayoutEffect(() => {
    const node = ref.current as unknown as HTMLElement | null;
    if (!node || !text) return;
    const check = () => setIsLonger(Math.round(node.scrollHeight / lineHeight) > most);
    check();
    checks.set(node, check);
    resized.observe(node);
    return () => {
      checks.delete(node);
      resized.unobserve(node);
    };
  }, [text, most, lineHeight]);
  return { isLonger, measure: { ref } };
};
