import { useDeferredValue } from 'react';

/** A long list begins with what fits on a screen; the rest follows without holding anything up. */
export const useGrowing = <Row>(list: Row[]) => useDeferredValue(list, list.slice(0, 10));
