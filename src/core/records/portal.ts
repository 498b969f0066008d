import type { PictureSizes } from './mission';

/** What a member sees of a portal that is closed to them. */
export type PortalLock = {
  lock_event_logo?: string | PictureSizes;
  lock_event_button_text?: string;
  /** HTML */
  lock_event_description?: string;
  detail_event_button_text?: string;
  lock_event_button_link?: string;
};
