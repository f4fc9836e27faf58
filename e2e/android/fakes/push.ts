/*
 * Builds an in-memory push service for one runtime. Permission answers come from what the device
 * allows, while the app's id, a request for permission and the ids of displayed notifications are
 * written to the device's push state. The methods wrapped in `onceInitialized` share one flag, so
 * `initialize` has to be called before them.
 */
import { emitters, type Fake, ignored } from './fake';

export const push: Fake = (runtime) => {
  const { push, allows } = runtime.device;
  let isInitialized = false;
  /** Nearly all methods of the service fail before it has the application's id. */
  const onceInitialized =
    <Result>(method: () => Result) =>
    () => {
      // The flag is read when the method is called, not when it is wrapped, because the wrapping
      // happens before `initialize` can run.
      if (!isInitialized) runtime.fault('The push service was called before it was initialized.');
      return method();
    };
  const addListener = onceInitialized(() => {});
  return {
    initialize(appId: string) {
      isInitialized = true;
      push.appId = appId;
    },
    requestNotificationPermission: onceInitialized(async () => {
      push.hasAskedPermission = true;
      return allows.notifications;
    }),
    // This and `getOptedIn` are not wrapped, so they also answer before `initialize`.
    hasNotificationPermission: async () => allows.notifications,
    getOptedIn: async () => allows.notifications,
    getPushSubscriptionId: onceInitialized(async () => push.playerId),
    getPushSubscriptionToken: async () => null,
    displayNotification: (id: string) => void push.inTray.push(id),
    addInAppMessageClickListener: addListener,
    addNotificationClickListener: addListener,
    addNotificationForegroundLifecycleListener: addListener,
    addPermissionObserver: addListener,
    addPushSubscriptionObserver: addListener,
    ...ignored('preventDefault', 'setAlertLevel', 'setLogLevel', 'setPrivacyConsentRequired'),
    ...emitters(
      runtime,
      'onInAppMessageClicked',
      'onInAppMessageDidDismiss',
      'onInAppMessageDidDisplay',
      'onInAppMessageWillDismiss',
      'onInAppMessageWillDisplay',
      'onNotificationClicked',
      'onNotificationWillDisplay',
      'onPermissionChanged',
      'onSubscriptionChanged',
      'onUserStateChanged',
    ),
  };
};
