export { useUnreadCounts } from './hooks/useUnreadCounts';
export { openLink } from './links';
export { StartPopups } from './popups/StartPopups';
export { askForWheelOfLife } from './wheelOfLife';
