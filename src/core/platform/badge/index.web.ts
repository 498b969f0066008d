import type { Badge } from './types';

let shown = 0;
const show = async (count: number) => {
  shown = Math.max(0, count);
  // Browser tests read the launcher's number here
  document.documentElement.dataset['badge'] = String(shown);
};

export const badge: Badge = { set: show, change: by => show(shown + by) };
