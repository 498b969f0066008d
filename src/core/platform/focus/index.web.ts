import { type ComponentRef, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import type { UseCovered, UseDialogFocus } from './types';

const focused = () => document.activeElement as HTMLElement | null;

export const useCovered: UseCovered = isCovered => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    (ref.current as unknown as HTMLElement).inert = isCovered;
  }, [isCovered]);
  return { ref };
};

export const useDialogFocus: UseDialogFocus = isOpen => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const [before] = useState(focused); // covered from the next moment on, it would lose the focus
  useEffect(() => {
    const dialog = ref.current as unknown as HTMLElement;
    if (!isOpen) return;
    if (!dialog.contains(focused())) dialog.focus({ preventScroll: true });
    return () => {
      if (dialog.contains(focused()) || focused() === document.body) before?.focus({ preventScroll: true });
    };
  }, [isOpen, before]);
  return { ref, tabIndex: -1 };
};
