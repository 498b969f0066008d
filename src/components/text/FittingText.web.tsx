import { useLayoutEffect, useRef } from 'react';
import { Text, type TextInstance } from 'react-native';

import type { FittingTextProps } from './fitting';

/** Browsers don't shrink a text by themselves: this one tries smaller sizes until nothing is cut off. */
export function FittingText({ fontSize, minimumFontScale = 0.6, style, ...rest }: FittingTextProps) {
  const text = useRef<TextInstance>(null);
  useLayoutEffect(() => {
    const node = text.current as unknown as HTMLElement;
    const fit = () => {
      let size = fontSize;
      node.style.fontSize = `${size}px`;
      while (size > fontSize * minimumFontScale && isCut(node)) node.style.fontSize = `${--size}px`;
    };
    fit();
    const observer = new ResizeObserver(fit);
    observer.observe(node.parentElement ?? node);
    void document.fonts.ready.then(fit);
    return () => observer.disconnect();
  });
  return <Text ref={text} style={[style, { fontSize }]} {...rest} />;
}

function isCut(node: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(node);
  // A fraction of a pixel too much cuts off the last letters
  const isTooWide = words.getBoundingClientRect().width > node.getBoundingClientRect().width;
  return isTooWide || node.scrollHeight > node.clientHeight + 1;
}
