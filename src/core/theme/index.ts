export { type Colour, colors } from './colors';
export { theme } from './theme';
