import { combineReducers } from '@reduxjs/toolkit';
import * as types from '../../agent/search/actions';
import { agentFilters, agentList } from '../../agent/search/reducer';
import { askedSearch } from '../../core/lists/search';
import { isOneOf } from '../../core/store/actions';
import { busyFlag, failedFlag } from '../../core/store/busy';

const { request, success } = types.viewAgentsTypes;

export const agentReducer = combineReducers({
  view: combineReducers({
    agents: agentList,
    filters: agentFilters,
    is_fetching: busyFlag(types.viewAgentsTypes),
    has_failed: failedFlag(types.viewAgentsTypes),
    // An answer without `search`, of agents that came with the map's homes, sets it to null.
    asked: askedSearch<types.AgentFilterRecord>({ match: isOneOf(request, success) }),
  }),
});
