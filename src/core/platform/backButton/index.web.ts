import { useEffect, useEffectEvent } from 'react';

const handlers: (() => boolean)[] = [];

/** A browser's Escape key stands for the back button: the newest active handler is asked first. */
function onKey(event: KeyboardEvent) {
  if (event.key === 'Escape') handlers.toReversed().some(handle => handle());
}

export function useBackButton(isActive: boolean, onBack: () => boolean) {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const handle = () => back();
    // Text fields keep their keys to themselves: it has to be asked before them
    if (handlers.push(handle) === 1) window.addEventListener('keydown', onKey, true);
    return () => {
      handlers.splice(handlers.indexOf(handle), 1);
      if (handlers.length === 0) window.removeEventListener('keydown', onKey, true);
    };
  }, [isActive]);
}
