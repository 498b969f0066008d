/** Writes a moment as the server does: the clock in the admin's zone, without an offset. */
export const adminClock = (moment: Date) => moment.toLocaleString('sv-SE', { timeZone: 'Europe/London' });
