import type { KeptFiles } from './types';

/** A phone's pictures and recordings are files already: they stay where they are. */
export const keptFiles: KeptFiles = {
  keep: async () => {},
  restore: async (_key, file) => file,
  forget: async () => {},
};
