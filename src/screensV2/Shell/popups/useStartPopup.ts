import { useEffect, useEffectEvent, useState } from 'react';

/** The tabs are seen before something covers them. */
const delay = 1000;

/**
 * Opens a popup a moment after the tabs stand, when it is due then. Tabs that leave before it has opened take it
 * with them, and it is still due for the next ones.
 */
export function useStartPopup(isDue: boolean, onOpened?: () => void) {
  const [isVisible, setIsVisible] = useState(false);
  const opened = useEffectEvent(() => onOpened?.());
  const [wasDue] = useState(isDue);
  useEffect(() => {
    if (!wasDue) return;
    const timer = setTimeout(() => {
      setIsVisible(true);
      opened();
    }, delay);
    return () => clearTimeout(timer);
  }, [wasDue]);
  return { isVisible, close: () => setIsVisible(false) };
}
