import { sendAgentReviewsIndexRequest } from '../../agent/requests';
import { serverRequest } from '../../core/http/request';
import { createNavigate } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { userAlertsTypes } from '../actions';
import { refetchUser, showOwnAgent } from '../requests';

/** Then fetches the user again: the messages may be about changes of the user's record, and count as read there now. */
export const userAlertsRequest = () =>
  serverRequest({
    method: 'get',
    path: '/api/user/alert',
    types: userAlertsTypes,
    then: refetchUser,
  });

/** Puts the user's own agent on show, and opens their reviews. */
export const openOwnReviews = (): Thunk => (dispatch, getState) => {
  const { user } = getState().auth;
  if (!user?.agent) return;
  dispatch(showOwnAgent());
  dispatch(sendAgentReviewsIndexRequest(user.agent.id));
  dispatch(createNavigate('AgentReviewList'));
};
