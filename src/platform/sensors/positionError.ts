type Reason = 'denied' | 'approximate' | 'unavailable';

/** Why there is no position: the user hasn't allowed it, or only an approximate one, or none was found in time. */
export class PositionError extends Error {
  readonly reason: Reason;

  constructor(reason: Reason) {
    super(`No position: ${reason}`);
    this.reason = reason;
  }
}
