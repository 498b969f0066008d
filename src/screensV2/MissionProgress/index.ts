export { LineChart } from './charts/LineChart';
export { slicePath } from './charts/shapes';
