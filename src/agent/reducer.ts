import { combineReducers } from '@reduxjs/toolkit';
import { homeListReducer } from '../advertisement/lists/homeList';
import { LOGOUT_SUCCESS, UPDATE_USER_PICTURE_SUCCESS } from '../core/accountTypes';
import { busyFlag } from '../core/busy';
import { mergePages, type StoredPage } from '../core/pages';
import type { Action } from '../core/store';
import { VIEW_AGENTS_FAILURE, VIEW_AGENTS_REQUEST, VIEW_AGENTS_SUCCESS } from '../explore/agents/actions';
import { agentFilters, agentList } from '../explore/agents/reducer';
import type { Region } from '../reference/region';
import {
  agentAdvertisementsTypes,
  agentReviewsTypes,
  type ShownAgent,
  VIEW_AGENT,
  VIEW_AGENT_SUCCESS,
  viewAgentTypes,
} from './actions';
import type { AgentItem, Review } from './types';

const initialForm = {
  regions: [] as Region[],
  isFetching: false,
  regionChildren: { data: [] } as StoredPage<Region>,
  selectedRegions: [] as Region[],
  selectedRegionsMaster: [] as Region[],
  searchText: '',
};

/** The choice of service regions in the agent's form. */
const form = (state: typeof initialForm = initialForm): typeof initialForm => state;

function agent(onShow: ShownAgent | null = null, action: Action): ShownAgent | null {
  const user = onShow?.user;
  switch (action.type) {
    case VIEW_AGENT:
      return action.agent;
    case VIEW_AGENT_SUCCESS:
      // An answer about an agent that has made way for another comes too late.
      return onShow && onShow.id !== action.data.id ? onShow : action.data;
    case UPDATE_USER_PICTURE_SUCCESS: {
      const { display_picture_path } = action.data;
      return user && user.id === action.userId ? { ...onShow, user: { ...user, display_picture_path } } : onShow;
    }
    case LOGOUT_SUCCESS:
      return user && user.id === action.userId ? null : onShow;
    default:
      return onShow;
  }
}

const noReviews: StoredPage<Review> = { data: [] };

const reviews = (list = noReviews, { type, data }: Action): StoredPage<Review> =>
  type === agentReviewsTypes[1] ? mergePages(list, data) : list;

/** Holds its value: nothing changes it yet. */
const holds =
  <State>(initial: State) =>
  (state: State = initial): State =>
    state;

export const agentReducer = combineReducers({
  create: form,
  view: combineReducers({
    agent,
    agents: agentList,
    review: holds<Partial<Review>>({}),
    reviews,
    advertisements: homeListReducer([agentAdvertisementsTypes]),
    filters: agentFilters,
    isFetching: busyFlag(viewAgentTypes, agentAdvertisementsTypes, [
      VIEW_AGENTS_REQUEST,
      VIEW_AGENTS_SUCCESS,
      VIEW_AGENTS_FAILURE,
    ]),
    agentsList: holds<StoredPage<AgentItem>>({ data: [] }),
  }),
});
