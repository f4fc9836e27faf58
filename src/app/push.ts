import { setOneSignalPlayerId } from '../core/session/actions';
import { AppConfig } from '../core/settings';
import { showModal } from '../core/store/message';
import type { Thunk } from '../core/store/store';
import { startPush, stopPush } from '../platform/notifications/push';

/** Shows notices that come while the app is in front, and hands on the link of those the user opens. */
export const mountPushHandlers =
  (followLink: (deeplink: string) => void = () => {}): Thunk<() => void> =>
  (dispatch) => {
    startPush({
      appId: AppConfig.push_app_id,
      address: AppConfig.push_url,
      detailedLog: AppConfig.isDebug,
      onReceived: ({ title, body }) => dispatch(showModal({ titleText: title, text: body })),
      onOpened: ({ deeplink }) => {
        if (deeplink) followLink(deeplink);
      },
    }).then((playerId) => {
      if (playerId) dispatch(setOneSignalPlayerId(playerId));
    });
    return stopPush;
  };
