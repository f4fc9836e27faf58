import { combineReducers } from '@reduxjs/toolkit';
import { homeListReducer } from '../advertisement/lists/homeList';
import { mergePages, type StoredPage } from '../core/lists/pages';
import { signedOut, updateUserPictureTypes } from '../core/session/actions';
import type { Action } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import type { Region } from '../reference/region';
import { agentAdvertisementsTypes, agentReviewsTypes, type ShownAgent, viewAgent, viewAgentTypes } from './actions';
import { viewAgentsTypes } from './search/actions';
import { agentFilters, agentList } from './search/reducer';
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
  if (viewAgent.match(action)) return action.agent;
  // An answer about an agent that has made way for another comes too late.
  if (viewAgentTypes.success.match(action)) return onShow && onShow.id !== action.data.id ? onShow : action.data;
  const user = onShow?.user;
  if (!user) return onShow;
  if (updateUserPictureTypes.success.match(action) && user.id === action.userId) {
    return { ...onShow, user: { ...user, display_picture_path: action.data.display_picture_path } };
  }
  return signedOut.match(action) && user.id === action.userId ? null : onShow;
}

const noReviews: StoredPage<Review> = { data: [] };

const reviews = (list = noReviews, action: Action): StoredPage<Review> =>
  agentReviewsTypes.success.match(action) ? mergePages(list, action.data) : list;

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
    isFetching: busyFlag(viewAgentTypes, agentAdvertisementsTypes, viewAgentsTypes),
    agentsList: holds<StoredPage<AgentItem>>({ data: [] }),
  }),
});
