/** In milliseconds ahead of UTC. Iran has one zone and no daylight saving time. */
export const IRAN_OFFSET = 3.5 * 60 * 60 * 1000;

/** A date that reads as the clocks in Iran do now, whatever the device's zone: server dates are compared with it. */
export function nowInIran(): Date {
  // Without its "Z" the text is read as local time.
  return new Date(new Date(Date.now() + IRAN_OFFSET).toISOString().slice(0, -1));
}
