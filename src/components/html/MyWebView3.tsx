import type { MixedStyleDeclaration } from '@native-html/render';
import { useWindowDimensions } from 'react-native';

import {
  customStyleForRenderHTML,
  customStyleForRenderHTML3,
  customStyleForRenderHTML5,
} from '@/core/theme/html';

import { Html } from './Html';

type Props = { html?: string; width?: number };

/** A short text of the server, white with golden headings. */
export function MyWebView3({ html = '', width }: Props) {
  const screen = useWindowDimensions();
  return <Html html={html} width={width ?? screen.width - 30} tags={customStyleForRenderHTML3} />;
}

/** The same with golden links. */
export function MyWebView2({ html = '', width }: Props) {
  const screen = useWindowDimensions();
  return <Html html={html} width={width ?? screen.width - 20} tags={customStyleForRenderHTML} />;
}

/** The same in the caller's colours. */
export function MyWebView5({
  html = '',
  width,
  customStyle,
}: Props & { customStyle?: MixedStyleDeclaration }) {
  const screen = useWindowDimensions();
  const tags = customStyleForRenderHTML5;
  return <Html html={html} width={width ?? screen.width - 20} tags={tags} baseStyle={customStyle} />;
}
