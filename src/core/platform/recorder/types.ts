import type { LocalFile } from '../upload/types';

/** Describes the file that a recording has left at this address. */
export type DescribeRecording = (uri: string) => Promise<LocalFile>;
