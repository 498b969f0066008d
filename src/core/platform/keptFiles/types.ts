import type { LocalFile } from '../upload/types';

/** Files that wait to be sent, over a restart of the app. Nothing here throws. */
export type KeptFiles = {
  keep: (key: string, file: LocalFile) => Promise<void>;
  /** The file as it can be read in this run. */
  restore: <File extends LocalFile>(key: string, file: File) => Promise<File>;
  forget: (key: string) => Promise<void>;
};
