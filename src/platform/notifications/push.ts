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
  /** The address from which the browser gets notifications. The phone's service has its own. */
  address: string;
  /** Whether the service writes a detailed log. */
  detailedLog: boolean;
  /** Called when a notification arrives while the app is in the foreground. */
  onReceived: (notification: PushNotification) => void;
  /** Called when the user opens a notification. */
  onOpened: (notification: PushNotification) => void;
  /** Called with the id of this device at the push service. */
  onPlayerId: (id: string) => void;
};

function toPushNotification({ title, body, additionalData }: OSNotification): PushNotification {
  const { deeplink }: { deeplink?: unknown } = additionalData ?? {};
  return { title, body, deeplink: typeof deeplink === 'string' ? deeplink : undefined };
}

/** Returns a function that removes the listeners. */
function listen({ onReceived, onOpened, onPlayerId }: PushOptions, log: (...words: unknown[]) => void) {
  const { Notifications, InAppMessages, User } = OneSignal;
  const received = (event: NotificationWillDisplayEvent) => {
    // The app shows it itself, so the system shouldn't.
    event.preventDefault();
    onReceived(toPushNotification(event.notification));
  };
  const opened = ({ notification }: NotificationClickEvent) => onOpened(toPushNotification(notification));
  const messageClicked = () => log('in-app message clicked');
  const permissionChanged = (isGranted: boolean) => log('permission changed', isGranted);
  const subscriptionChanged = ({ current }: PushSubscriptionChangedState) => {
    log('subscription changed', current.optedIn);
    // After an installation the id arrives only some seconds after the start. The first sign-in needs it.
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
 * Sets up the push service and asks for the permission to show notifications. Resolves when the device's state at the
 * service has been read. Another call replaces the handlers.
 */
export async function startPush(options: PushOptions): Promise<void> {
  stopPush();
  const log = (...words: unknown[]) => options.detailedLog && console.log('push:', ...words);
  OneSignal.initialize(options.appId);
  // Not verbose otherwise, since the detailed log contains the device's push token.
  OneSignal.Debug.setLogLevel(options.detailedLog ? LogLevel.Verbose : LogLevel.Warn);
  OneSignal.Debug.setAlertLevel(LogLevel.None);
  OneSignal.setConsentRequired(false);
  // Not awaited, since the user may take any time to answer. `false`: don't offer the phone's settings after a refusal.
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
