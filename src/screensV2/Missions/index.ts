export type { MissionDetailReply, ScheduleCompletionReply } from './records';
export { openDashboard, shareWin } from './road';
