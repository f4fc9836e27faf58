import { combineReducers } from '@reduxjs/toolkit';
import { busyFlag } from '../core/store/busy';
import { indexRequestsTypes } from './actions';
import { requestFormReducer } from './form/reducer';
import { ownRequestsReducers } from './list/reducer';
import { matchesReducers } from './matches/reducer';
import { agentRequestsReducer } from './matching/reducer';
import { showRequestReducer } from './profile/reducer';

export const requestReducer = combineReducers({
  store: requestFormReducer,
  view: combineReducers({ ...ownRequestsReducers, ...matchesReducers, is_fetching: busyFlag(indexRequestsTypes) }),
  agent_requests: agentRequestsReducer,
  show_request: showRequestReducer,
});
