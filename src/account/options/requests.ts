import {
  CHANGE_AGENT_VISIBLITY_FAILURE,
  CHANGE_AGENT_VISIBLITY_REQUEST,
  CHANGE_AGENT_VISIBLITY_SUCCESS,
} from '../../core/accountTypes';
import { createNavigate } from '../../core/navigation';
import { serverRequest } from '../../core/request';
import { AppConfig } from '../../core/settings';
import type { Thunk } from '../../core/store';
import { paymentNavigateByType } from '../../payment/actions';

/** Lists the user's own agent to others, or hides it. */
export const requestChangeAgentVisiblity =
  (is_visible: boolean): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      serverRequest({
        method: 'put',
        path: `/api/user/agent/${getState().auth.user?.agent?.id}`,
        types: [CHANGE_AGENT_VISIBLITY_REQUEST, CHANGE_AGENT_VISIBLITY_SUCCESS, CHANGE_AGENT_VISIBLITY_FAILURE],
        body: { is_visible },
        staysOnScreen: 'untilSignedOut',
      }),
    );

/** Other stores than Google's don't let the app sell credit: there the package screen says whom to call. */
export const increaseBalance = (): Thunk => (dispatch) => {
  if (AppConfig.market_type === 'google_play') dispatch(createNavigate('RechargeBalance'));
  else dispatch(paymentNavigateByType('request', null, 'Packages'));
};
