/** Why there is no position: the user did not allow it, or the device found none in time. */
export class PositionError extends Error {
  readonly reason: 'denied' | 'unavailable';

  constructor(reason: 'denied' | 'unavailable') {
    super(`No position: ${reason}`);
    this.reason = reason;
  }
}
