import type { CSSProperties } from 'react';

import type { FrameProps } from './frameProps';

export const Frame = ({ address, title, style }: FrameProps) => (
  <iframe
    src={address}
    title={title}
    sandbox="allow-scripts allow-same-origin allow-popups allow-presentation"
    allow="fullscreen; picture-in-picture; encrypted-media"
    style={{ ...(style as CSSProperties), border: 0 }}
  />
);
