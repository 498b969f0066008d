import type { FeedActionEvent } from '../../src/screensV2/Feed/records.ts';
import { type Live, onEvent } from '../server/live.ts';

const room = 'live_feed_room';

/** Tells everybody in the feed's room, whoever caused it. What the server says itself names no sender. */
export const tellRoom = (live: Live, event: FeedActionEvent) => live.toRoom(room, `${room}_reciever`, event);

onEvent('live_event_room', (name: string, { socket }) => void socket.join(`room:${name}`));

const fromMembers = ['feedlike', 'feedunlike', 'gratitude', 'commentlike', 'commentunlike'];

onEvent('feed_room_action_event', (event: FeedActionEvent, { world, live, member }) => {
  if (!fromMembers.includes(event.action))
    return world.complain(`REFUSED "${event.action}": only the server may say so`);
  tellRoom(live, { ...event, sender_member_id: member._id });
});
