/** Writes a moment as the server does: the clock in the admin's zone, without an offset. */
export const adminClock = (moment: Date) => moment.toLocaleString('sv-SE', { timeZone: 'Europe/London' });

/** The moment at which the clocks of a zone say so: "2027-01-05 18:30". */
export function momentOf(clock: string, timeZone: string) {
  const asUtc = new Date(`${clock.replace(' ', 'T')}Z`);
  const offset = (moment: Date) =>
    new Date(`${moment.toLocaleString('sv-SE', { timeZone }).replace(' ', 'T')}Z`).getTime() -
    moment.getTime();
  const near = new Date(asUtc.getTime() - offset(asUtc));
  return new Date(asUtc.getTime() - offset(near));
}
