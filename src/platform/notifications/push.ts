import {
  LogLevel,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
  type OSNotification,
  type PushSubscriptionChangedState,
} from 'react-native-onesignal';

export type PushNotification = { title?: string; body?: string; deeplink?: string };

export type PushOptions = {
  /** The application's id at the push service. */
  appId: string;
  /** Where the browser listens for notifications; the phone's service has an address of its own. */
  address: string;
  /** Whether the device log tells what the service does. */
  detailedLog: boolean;
  /** A notification came while the app is in front. */
  onReceived: (notification: PushNotification) => void;
  /** The user opened a notification. */
  onOpened: (notification: PushNotification) => void;
  /** The service has told the id under which this device gets notifications. */
  onPlayerId: (id: string) => void;
};

function toPushNotification({ title, body, additionalData }: OSNotification): PushNotification {
  const { deeplink }: { deeplink?: unknown } = additionalData ?? {};
  return { title, body, deeplink: typeof deeplink === 'string' ? deeplink : undefined };
}

/** Returns the way to remove the listeners again. */
function listen({ onReceived, onOpened, onPlayerId }: PushOptions, log: (...words: unknown[]) => void) {
  const { Notifications, InAppMessages, User } = OneSignal;
  const received = (event: NotificationWillDisplayEvent) => {
    // The app shows it: the system need not as well.
    event.preventDefault();
    onReceived(toPushNotification(event.notification));
  };
  const opened = ({ notification }: NotificationClickEvent) => onOpened(toPushNotification(notification));
  const messageClicked = () => log('in-app message clicked');
  const permissionChanged = (isGranted: boolean) => log('permission changed', isGranted);
  const subscriptionChanged = ({ current }: PushSubscriptionChangedState) => {
    log('subscription changed', current.optedIn);
    // A new installation gets its id only some seconds after the start, and its first sign-in needs it.
    if (current.id) onPlayerId(current.id);
  };

  Notifications.addEventListener('foregroundWillDisplay', received);
  Notifications.addEventListener('click', opened);
  Notifications.addEventListener('permissionChange', permissionChanged);
  InAppMessages.addEventListener('click', messageClicked);
  User.pushSubscription.addEventListener('change', subscriptionChanged);
  return () => {
    Notifications.removeEventListener('foregroundWillDisplay', received);
    Notifications.removeEventListener('click', opened);
    Notifications.removeEventListener('permissionChange', permissionChanged);
    InAppMessages.removeEventListener('click', messageClicked);
    User.pushSubscription.removeEventListener('change', subscriptionChanged);
  };
}

let stopListening: (() => void) | undefined;

/**
 * Sets up the push service and asks whether notifications may be shown. Resolves when the device's state at the
 * service has been read. Setting it up again replaces the handlers.
 */
export async function startPush(options: PushOptions): Promise<void> {
  stopPush();
  const log = (...words: unknown[]) => options.detailedLog && console.log('push:', ...words);
  OneSignal.initialize(options.appId);
  // The detailed log holds the device's push token.
  OneSignal.Debug.setLogLevel(options.detailedLog ? LogLevel.Verbose : LogLevel.Warn);
  OneSignal.Debug.setAlertLevel(LogLevel.None);
  OneSignal.setConsentRequired(false);
  // The answer may take as long as the user likes: nothing waits for it. Who has refused is not sent to the settings.
  OneSignal.Notifications.requestPermission(false).then(
    (isGranted) => log('permission', isGranted),
    () => log('permission not asked'),
  );
  stopListening = listen(options, log);
  const id = await OneSignal.User.pushSubscription.getIdAsync();
  if (id) options.onPlayerId(id);
}

export function stopPush(): void {
  stopListening?.();
  stopListening = undefined;
}
