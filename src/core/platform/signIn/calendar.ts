import type { CalendarAccess } from './types';

const google = 'https://www.googleapis.com/auth';

/** What the programme's server needs for a member's calendar. */
export const calendarScopes = [`${google}/userinfo.email`, `${google}/calendar`, `${google}/calendar.events`];

/** The code for the server, or why there is none; Google lets people leave out single permissions. */
export function readAccess(granted: string[], code: string | null): NonNullable<CalendarAccess> {
  if (!calendarScopes.every(scope => granted.includes(scope)))
    return {
      problem:
        "You didn't allow all Calendar permissions\nPlease try again and allow all Calendar Permissions",
    };
  return code ? { code } : { problem: 'Please try again' };
}
