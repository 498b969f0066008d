import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';

import { closeLayer, openLayer, updateLayer } from '@/core/feedback';
import type { LayerOptions } from '@/core/feedback/layers';

type Props = LayerOptions & { isVisible: boolean; children: ReactNode };

/** Shows its children above the screens while `isVisible`. They are drawn anew whenever their screen is. */
export function Sheet({ isVisible, children, ...options }: Props) {
  const layer = useRef<number>(undefined);
  const requestClose = useEffectEvent(() => options.onRequestClose?.());
  const open = useEffectEvent(() => openLayer(() => null, { ...options, onRequestClose: requestClose }));

  useEffect(() => {
    if (!isVisible) return;
    const id = open();
    layer.current = id;
    return () => {
      layer.current = undefined;
      closeLayer(id);
    };
  }, [isVisible]);
  useEffect(() => {
    if (isVisible && layer.current) updateLayer(layer.current, () => children);
  }, [isVisible, children]);
  return null;
}
