import type { DashboardReply } from './records';

/** The session that a quest's dashboard plays and talks about; the quest itself when it names none. */
export function featuredSession({ mission, mission_schedules: days = [] }: DashboardReply) {
  const { _id, video_url, image, is_chat_enabled = false, show_day_on_dashboard } = mission;
  const session = days.find(day => day._id === show_day_on_dashboard);
  if (!session) return { _id, video_url, image, embed_code: '', is_chat_enabled, isLocked: false };
  const isLocked = session.schedule_status === 'locked' || session.allowed_status === 'missed';
  return {
    _id: session._id,
    video_url: session.video_url,
    image: session.image,
    // Some records hold the word in place of a missing code
    embed_code: isLocked || session.embed_code === 'undefined' ? '' : session.embed_code,
    is_chat_enabled: Boolean(session.is_chat_enabled) && !isLocked,
    isLocked,
  };
}
