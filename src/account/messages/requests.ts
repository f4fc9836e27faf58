import { sendAgentReviewsIndexRequest } from '../../agent/requests';
import { serverRequest } from '../../core/http/request';
import { createNavigate } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { userAlertsTypes } from '../actions';
import { refetchUser, showOwnAgent } from '../requests';

/** Messages tell of changes to the user's record, such as an agency that is approved; and now they have been read. */
export const userAlertsRequest = () =>
  serverRequest({
    method: 'get',
    path: '/api/user/alert',
    types: userAlertsTypes,
    then: refetchUser,
  });

/** Opens the reviews of the user's own agent, whoever was on show before. */
export const openOwnReviews = (): Thunk => (dispatch, getState) => {
  const { user } = getState().auth;
  if (!user?.agent) return;
  dispatch(showOwnAgent());
  dispatch(sendAgentReviewsIndexRequest(user.agent.id));
  dispatch(createNavigate('AgentReviewList'));
};
