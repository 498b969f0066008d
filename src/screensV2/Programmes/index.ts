export type { OrivelSessionRecording } from './records';
