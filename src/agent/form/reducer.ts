import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { signedOut } from '../../core/session/actions';
import { createRegionReducers } from '../../kit/regionPicker/state';
import type { Region } from '../../reference/places/region';
import type { Num } from '../../reference/values';
import {
  agentStored,
  createAgentTypes,
  createSetSelectedRegionsMaster,
  regionActions,
  updateAgentTypes,
} from './actions';

/** What the agent's form keeps in the store: above all, the choice of service regions. */
export const agentFormReducer = combineReducers({
  ...createRegionReducers(regionActions, { saves: [createAgentTypes, updateAgentTypes], resets: [signedOut] }),
  selectedRegionsMaster: createReducer([] as Region[], (on) => {
    on.addCase(createSetSelectedRegionsMaster, (_, { data }) => [...(data ?? [])]).addCase(signedOut, () => []);
  }),
});

/** The id of the user's new agent, which the user's record lacks until it is fetched again. */
export const storedAgentId = createReducer(null as Num, (on) => {
  on.addCase(agentStored, (_, { data }) => data)
    .addCase(createAgentTypes.success, (_, { data }) => data.id)
    .addCase(signedOut, () => null);
});
