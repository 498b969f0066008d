export { useJournalChanges } from './changes';
