export { type Colour, colors, eventColors, ownColors } from './colors';
export { theme } from './theme';
