import { readAnyRecord } from '../../core/http/readers';
import { dataAction } from '../../core/store/actions';
import { recordRequestTypes, requestTypes } from '../../core/store/requestTypes';
import { createRegionActions } from '../../kit/regionPicker/state';
import type { Region } from '../../reference/places/region';
import type { Agent } from '../types';

/** The actions of the region picker, which changes a list of its own until the choice is confirmed. */
export const regionActions = createRegionActions();
export const { createSetSelectedRegions } = regionActions;

/** Sets the regions that the form shows and sends. */
export const createSetSelectedRegionsMaster = dataAction<Region[] | undefined>('SET_SELECTED_REGIONS_MASTER');

export const createAgentTypes = recordRequestTypes<Pick<Agent, 'id'>>(
  readAnyRecord,
  'CREATE_AGENT_REQUEST',
  'CREATE_AGENT_SUCCESS',
  'CREATE_AGENT_FAILURE',
);
export const updateAgentTypes = requestTypes('UPDATE_AGENT_REQUEST', 'UPDATE_AGENT_SUCCESS', 'UPDATE_AGENT_FAILURE');

/** The server has made the agent with this id, although an upload after it has failed. */
export const agentStored = dataAction<number>('CREATE_AGENT_STORED');
