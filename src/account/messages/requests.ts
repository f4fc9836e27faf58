import { sendAgentReviewsIndexRequest } from '../../agent/requests';
import { createNavigate } from '../../core/navigation';
import { serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';
import { showOwnAgent } from '../requests';
import type { Alert } from '../types';

const types = ['ON_USER_ALERT_REQUEST', 'ON_USER_ALERT_SUCCESS', 'ON_USER_ALERT_FAILURE'] as const;

export const userAlertsRequest = () =>
  serverRequest<{ data: Alert[] }>({ method: 'get', path: '/api/user/alert', types, staysOnScreen: 'untilSignedOut' });

/** Opens the reviews of the user's own agent, whoever was on show before. */
export const openOwnReviews = (): Thunk => (dispatch, getState) => {
  const { user } = getState().auth;
  if (!user?.agent) return;
  dispatch(showOwnAgent());
  dispatch(sendAgentReviewsIndexRequest(user.agent.id));
  dispatch(createNavigate('AgentReviewList'));
};
