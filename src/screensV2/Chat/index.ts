export { useOutbox } from './outbox';
