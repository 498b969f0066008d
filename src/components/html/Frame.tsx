import { WebView } from 'react-native-webview';

import type { FrameProps } from './frameProps';

/** A foreign page inside a text. */
export const Frame = ({ address, title, style }: FrameProps) => (
  <WebView
    source={{ uri: address }}
    style={style}
    accessibilityLabel={title}
    scrollEnabled={false}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    allowsAirPlayForMediaPlayback
  />
);
