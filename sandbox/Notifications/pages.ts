import { pages } from '../server/pages.ts';
import { notify } from './notify.ts';

/** Lets a test play what tells a member something. */
pages.push((_, control) => {
  control.commands['notify'] = (about: Parameters<typeof notify>[1], live) => {
    notify({ world: control.world, live }, about);
    if (about.notification_type === 'message') live.toMember(about.to, 'send_chat_message_receiver', {});
  };
});
