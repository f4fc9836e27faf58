import { logFailure } from '../core/http/send';
import { setOneSignalPlayerId } from '../core/session/actions';
import { AppConfig } from '../core/settings';
import { showModal } from '../core/store/message';
import type { Dispatch } from '../core/store/store';
import { startPush } from '../platform/notifications/push';
import { refreshRequestTab } from '../request/refresh';

/**
 * Shows push notifications that arrive while the app is in the foreground, follows the link of those that the user
 * opens, and stores the device's player id. `stopPush` removes the handlers. The app also works without the service.
 */
export const MountOneSignalHandlers = (dispatch: Dispatch, followLink: (deeplink: string) => void = () => {}) =>
  startPush({
    appId: AppConfig.push_app_id,
    address: AppConfig.push_url,
    detailedLog: AppConfig.isDebug,
    // Missing texts are set to '', since the default texts of the message box are about an error.
    onReceived: ({ title, body }) => {
      dispatch(showModal({ titleText: title ?? '', text: body ?? '' }));
      dispatch(refreshRequestTab());
    },
    onOpened: ({ deeplink }) => {
      dispatch(refreshRequestTab());
      if (deeplink) followLink(deeplink);
    },
    onPlayerId: (id) => dispatch(setOneSignalPlayerId(id)),
  }).catch(logFailure);
