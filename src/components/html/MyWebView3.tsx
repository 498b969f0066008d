import { useWindowDimensions } from 'react-native';

import { customStyleForRenderHTML3 } from '@/core/theme/html';

import { Html } from './Html';

/** A short text of the server, white with golden headings. */
export function MyWebView3({ html = '', width }: { html?: string; width?: number }) {
  const screen = useWindowDimensions();
  return <Html html={html} width={width ?? screen.width - 30} tags={customStyleForRenderHTML3} />;
}
