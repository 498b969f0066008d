export { type OrderDetailHandle, OrderDetailModal } from './parts/OrderDetailModal';
export type { Order } from './records';
export { useUnfinishedOrder } from './useUnfinishedOrder';
