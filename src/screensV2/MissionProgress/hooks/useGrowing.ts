import { useHasDrawn } from '@/core/pages/useHasDrawn';

/** A long list begins with what fits on a screen; the rest follows. */
export const useGrowing = <Row>(list: Row[]) => (useHasDrawn() ? list : list.slice(0, 10));
