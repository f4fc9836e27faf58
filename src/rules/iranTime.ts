/** In milliseconds ahead of UTC. Iran has one zone and no daylight saving time. */
export const IRAN_OFFSET = 3.5 * 60 * 60 * 1000;

/** A date whose local time is Iran's current time, like that of the server dates that are compared with it. */
export function nowInIran(): Date {
  // Without its "Z" the text is read as local time.
  return new Date(new Date(Date.now() + IRAN_OFFSET).toISOString().slice(0, -1));
}
