import type { DescribeRecording } from './types';

/** Browsers record in formats of their own. */
export const describe: DescribeRecording = async uri => {
  const file = await (await fetch(uri)).blob();
  const type = file.type.split(';')[0] || 'audio/webm';
  return { uri, name: `${Date.now()}.${type.split('/')[1]}`, type, file };
};
