export { askForWheelOfLife } from './wheelOfLife';
