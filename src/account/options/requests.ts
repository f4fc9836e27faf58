import { serverRequest } from '../../core/http/request';
import { createNavigate } from '../../core/navigation/actions';
import { changeAgentVisiblityTypes } from '../../core/session/actions';
import type { Thunk } from '../../core/store/store';
import { paymentNavigateByType } from '../../payment/actions';
import { sellsInApp } from '../../payment/market';

/** Lists the user's own agent to others, or hides it. */
export const requestChangeAgentVisiblity =
  (is_visible: boolean): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      serverRequest({
        method: 'put',
        path: `/api/user/agent/${getState().auth.user?.agent?.id}`,
        types: changeAgentVisiblityTypes,
        body: { is_visible },
      }),
    );

/** Where the app may not sell credit, it opens the package screen, which shows a number to call. */
export const increaseBalance = (): Thunk => (dispatch) => {
  if (sellsInApp) dispatch(createNavigate('RechargeBalance'));
  else dispatch(paymentNavigateByType('request', null, 'Packages'));
};
