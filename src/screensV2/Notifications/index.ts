export { usePushMessages } from './hooks/usePushMessages';
