import type { DescribeRecording } from './types';

export const describe: DescribeRecording = async uri => ({
  uri,
  name: `${Date.now()}.aac`,
  type: 'audio/aac',
});
