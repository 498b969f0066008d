export { LineChart } from './charts/LineChart';
