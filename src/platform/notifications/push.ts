export type Notice = { title?: string; body?: string; deeplink?: string };

export type PushOptions = {
  /** The application's id at the push service. */
  appId: string;
  /** Where the browser listens for notices; the phone's service has an address of its own. */
  address: string;
  /** Whether the device log tells what the service does. */
  detailedLog: boolean;
  /** A notice came while the app is in front. */
  onReceived: (notice: Notice) => void;
  /** The user opened a notice. */
  onOpened: (notice: Notice) => void;
};

/**
 * Sets up the push service, asks whether notices may be shown, and answers the id under which this device gets
 * them, or null. Setting it up again replaces the handlers.
 *
 * The phone's service comes with a library of its own, whose place is here. Without it no notice reaches the phone.
 */
export async function startPush(_options: PushOptions): Promise<string | null> {
  return null;
}

export function stopPush(): void {}
