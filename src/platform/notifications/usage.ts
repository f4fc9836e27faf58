/**
 * Tells the usage reporting service of an event. This is the place for that service's library; without one, nothing
 * leaves the device.
 */
export function reportEvent(_name: string, _attributes: Record<string, string | number> = {}): void {}
