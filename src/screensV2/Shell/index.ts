export { useUnreadCounts } from './hooks/useUnreadCounts';
export { openLink } from './links';
export { askForWheelOfLife } from './wheelOfLife';
