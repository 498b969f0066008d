import { useState } from 'react';

import type { UseIsLonger } from './isLonger';

/** A cut text counts only the lines that are left: what counts all of them is a copy that is not cut. */
export const countsCutLines: boolean = false;

export const useIsLonger: UseIsLonger = (_text, most) => {
  const [isLonger, setIsLonger] = useState(false);
  return {
    isLonger,
    measure: { onTextLayout: event => setIsLonger(event.nativeEvent.lines.length > most) },
  };
};
