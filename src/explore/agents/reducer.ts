import { combineReducers } from '@reduxjs/toolkit';
import * as types from '../../agent/search/actions';
import { agentFilters, agentList } from '../../agent/search/reducer';
import { askedSearch } from '../../core/lists/search';
import { busyFlag, failedFlag } from '../../core/store/busy';

export const agentReducer = combineReducers({
  view: combineReducers({
    agents: agentList,
    filters: agentFilters,
    is_fetching: busyFlag(types.viewAgentsTypes),
    has_failed: failedFlag(types.viewAgentsTypes),
    asked: askedSearch<types.AgentFilterRecord>(types.viewAgentsTypes.request),
  }),
});
