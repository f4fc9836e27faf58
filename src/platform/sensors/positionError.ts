type Reason = 'denied' | 'approximate' | 'unavailable';

/** Why there is no position: the user did not allow it, or not the precise one, or the device found none in time. */
export class PositionError extends Error {
  readonly reason: Reason;

  constructor(reason: Reason) {
    super(`No position: ${reason}`);
    this.reason = reason;
  }
}
