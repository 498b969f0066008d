export { type Colour, colors, ownColors } from './colors';
export { theme } from './theme';
