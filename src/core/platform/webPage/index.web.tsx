import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { WebPage as Promised } from './types';

export type { WebPageHandle } from './types';

// Lets a page of our own text post its messages as it does on phones
const bridge =
  '<script>window.ReactNativeWebView = {postMessage: message => parent.postMessage(message, "*")}</script>';

export const WebPage: Promised = ({
  ref,
  uri,
  html = '',
  title,
  style,
  onLoadEnd,
  onMessage,
  canPost,
  onAddress,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    post: message => frame.current?.contentWindow?.postMessage(message, '*'),
  }));
  // Only a foreign page may keep its own origin: with it, one of ours could reach the app's storage
  const origin = uri ? new URL(uri, window.location.href).origin : 'null';
  const isForeign = uri !== undefined && origin !== window.location.origin;

  useEffect(() => {
    const hear = ({ source, data, origin: from }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
      const address = onAddress && addressIn(data);
      if (address) return address.startsWith(`${from}/`) ? onAddress(address) : undefined;
      const isHeard = isForeign ? (canPost?.(from) ?? from === origin) : from === 'null';
      if (isHeard) onMessage?.(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [isForeign, origin, onMessage, canPost, onAddress]);

  return (
    <iframe
      ref={frame}
      title={title}
      {...(uri ? { src: uri } : { srcDoc: bridge + html })}
      sandbox={`allow-scripts allow-forms allow-popups allow-presentation ${isForeign ? 'allow-same-origin' : ''}`}
      allow="autoplay; fullscreen; picture-in-picture; encrypted-media"
      onLoad={onLoadEnd}
      style={{ ...(StyleSheet.flatten(style) as React.CSSProperties), border: 0 }}
    />
  );
};

function addressIn(message: string) {
  try {
    return (JSON.parse(message) as { address?: string } | null)?.address;
  } catch {
    return undefined;
  }
}
