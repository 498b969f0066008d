import { useEffect, useRef } from 'react';

import { closeLayer, openLayer } from '@/core/feedback';
import type { LayerOptions } from '@/core/feedback/layers';

/** One layer of a screen, opened and closed by its handle; it leaves with the screen. */
export function useLayer() {
  const open = useRef<number>(undefined);
  const close = () => {
    if (open.current !== undefined) closeLayer(open.current);
    open.current = undefined;
  };
  useEffect(
    () => () => {
      if (open.current !== undefined) closeLayer(open.current);
    },
    [],
  );
  return {
    close,
    /** In place of the one that may be open already. */
    open: (render: Parameters<typeof openLayer>[0], options: LayerOptions) => {
      close();
      open.current = openLayer(render, options);
    },
  };
}
