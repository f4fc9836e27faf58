/*
 * Reads the combined answer to a map search and spreads it over the store. `readSurroundings`
 * turns the body into three parts, and the callbacks then dispatch one action for each part, or
 * hand the same error to all three branches. The caller supplies the actions for the homes and may
 * replace the way the agents are stored.
 */
import { viewAgentsTypes } from '../../agent/search/actions';
import type { AgentItem } from '../../agent/types';
import { pageOf, readAgent, readFoundHomes, recordOf } from '../../core/http/readers';
import type { Answer } from '../../core/http/send';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import type { Page } from '../../core/types';
import type { Region } from '../../reference/places/region';
import { type ExploreRow, regionByPointTypes } from '../actions';

/** All that a map shows: the homes, the agents and the regions of its middle. */
interface Surroundings {
  advertisements: Page<ExploreRow>;
  agents: Page<AgentItem>;
  regions: Region[];
}

/**
 * The keys must match the fields of `Surroundings`, because the success callback takes the parts
 * by these names.
 */
export const readSurroundings = recordOf({
  advertisements: readFoundHomes,
  agents: pageOf(readAgent),
  regions: regionByPointTypes.read!,
});

interface HomeActions {
  success: (page: Page<ExploreRow>) => Action;
  failure: (error: Answer | null) => Action;
}

/**
 * A thunk and not a plain action, so a caller can pass a replacement that dispatches several
 * actions.
 */
const storeAgents =
  (agents: Page<AgentItem>): Thunk =>
  (dispatch) => {
    dispatch(viewAgentsTypes.success(agents));
  };

/** Stores each part of the answer, or the failure, in its branch of the store. */
export const surroundingsCallbacks = (homes: HomeActions, receiveAgents = storeAgents) => ({
  success:
    ({ advertisements, agents, regions }: Surroundings): Thunk =>
    (dispatch) => {
      dispatch(homes.success(advertisements));
      dispatch(receiveAgents(agents));
      dispatch(regionByPointTypes.success(regions));
    },
  failure:
    (error: Answer | null): Thunk =>
    (dispatch) => {
      dispatch(homes.failure(error));
      dispatch(viewAgentsTypes.failure(error));
      dispatch(regionByPointTypes.failure(error));
    },
});
