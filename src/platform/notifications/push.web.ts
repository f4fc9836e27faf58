/*
 * Receives notifications in the browser over an `EventSource`, under a device id kept in
 * `localStorage`. `startPush` ends the previous connection, waits briefly, then connects and
 * reports the id. A message becomes a system notification if the page is hidden and the browser
 * permits it, and otherwise goes to `onReceived`. `stopPush` closes the connection and also
 * cancels a start that is still waiting.
 */
import type { PushNotification, PushOptions } from './push';

export type { PushNotification, PushOptions };

const PLAYER_ID = 'push-player-id';
let source: EventSource | undefined;

function playerId() {
  try {
    const saved = localStorage.getItem(PLAYER_ID);
    if (saved) return saved;
    const bytes = crypto.getRandomValues(new Uint8Array(16));
    // Two digits for each byte, so 5 becomes `05` and the id always has 32 characters.
    const created = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
    localStorage.setItem(PLAYER_ID, created);
    return created;
  } catch {
    // Storage can be blocked by the browser's settings. `startPush` then gives up without
    // connecting.
    return null;
  }
}

function readNotification(text: string): PushNotification | null {
  try {
    // Text that is valid JSON but holds `null` also throws here, and so counts as unreadable.
    const { title, body, deeplink } = JSON.parse(text);
    const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);
    return { title: textOf(title), body: textOf(body), deeplink: textOf(deeplink) };
  } catch {
    return null;
  }
}

const mayNotify = () => typeof Notification !== 'undefined' && Notification.permission === 'granted';

/** Shows a system notification. Returns false if the browser allows that only to service workers. */
function showOutside(notification: PushNotification, onOpened: PushOptions['onOpened']) {
  try {
    const shown = new Notification(notification.title ?? '', { body: notification.body, dir: 'rtl', lang: 'fa' });
    shown.onclick = () => {
      window.focus();
      shown.close();
      onOpened(notification);
    };
    return true;
  } catch {
    return false;
  }
}

/** The delay in milliseconds: reading the storage and asking for the permission would slow down the first screen. */
const AFTER_FIRST_SCREEN = 300;
let setUps = 0;

export async function startPush(options: PushOptions): Promise<void> {
  stopPush();
  // `stopPush` has just raised the counter, so this number belongs to this start alone. If it has
  // changed after the wait, a later stop or start has taken over, and no connection is opened.
  const setUp = setUps;
  await new Promise((resolve) => setTimeout(resolve, AFTER_FIRST_SCREEN));
  const id = setUp === setUps ? playerId() : null;
  if (!id) return;
  const log = (...words: unknown[]) => options.detailedLog && console.log('push:', ...words);
  const query = new URLSearchParams({ app_id: options.appId, player_id: id });
  source = new EventSource(`${options.address}?${query}`);
  source.onopen = () => log('listening');
  // An `EventSource` reconnects by itself after a lost connection, so this only logs.
  source.onerror = () => log('connection lost, trying again');
  source.onmessage = ({ data }) => {
    const notification = readNotification(data);
    if (!notification) return log('unreadable notification');
    const outside = document.hidden && mayNotify() && showOutside(notification, options.onOpened);
    if (!outside) options.onReceived(notification);
  };
  // Not awaited, since the user may take any time to answer.
  if (typeof Notification !== 'undefined' && Notification.permission === 'default') {
    Notification.requestPermission().then(
      (answer) => log('permission', answer),
      () => log('permission not asked'),
    );
  }
  options.onPlayerId(id);
}

export function stopPush(): void {
  setUps += 1;
  source?.close();
  source = undefined;
}
