import type { Action } from '../store/actions';
import { dataAction, defineAction } from '../store/actions';
import type { Chain, DataExtractor, HttpCallbacks, HttpRequestSpec } from './types';

// Both HTTP layers dispatch the first three actions, and each of these changes the records of both layers.
export const SET = 'HTTP_ACTION_SET';
export const RESET = 'HTTP_ACTION_RESET';
export const SUCCESS_REQUEST = 'HTTP_ACTION_SUCCESS_REQUEST';
export const ADD_MAP_API_CALL = 'ADD_MAP_API_CALL';
export const RESET_IN_PROGRESS_MAP_API_CALL = 'RESET_IN_PROGRESS_MAP_API_CALL';
const SET_LOST_CHAINS = 'HTTP_SET_LOST_CHAINS';
const SET_REPLAYING = 'HTTP_SET_REPLAYING';

export interface HttpChainRecord {
  requests: HttpRequestSpec[];
  /** The first answer of the chain: whole in the main layer, its body in the explore layer. */
  masterResponse: unknown;
  callbacks: HttpCallbacks | null;
  dataExtractor: DataExtractor | null;
  isFetching: boolean;
}
export interface MapApiCall {
  source: AbortController;
  url: string;
  id: string;
}
interface HttpBranch extends HttpChainRecord {
  currentMapApiCallRequests: MapApiCall[];
  lostChains: Chain[];
  isReplaying: boolean;
}

export const createSetAction = dataAction<Partial<HttpChainRecord>>(SET);
export const createResetAction = defineAction(RESET);
export const createSuccessRequestAction = dataAction<number>(SUCCESS_REQUEST);
export const addMapApiCall = dataAction<MapApiCall>(ADD_MAP_API_CALL);
export const resetMapApiCalls = defineAction(RESET_IN_PROGRESS_MAP_API_CALL);
export const setLostChains = dataAction<Chain[]>(SET_LOST_CHAINS);
export const setReplaying = dataAction<boolean>(SET_REPLAYING);

const initialRecord: HttpChainRecord = {
  requests: [],
  masterResponse: null,
  callbacks: null,
  dataExtractor: null,
  isFetching: false,
};

function chainRecord<Record extends HttpChainRecord>(record: Record, action: Action): Record {
  if (createSetAction.match(action)) return { ...record, ...action.data };
  if (createResetAction.match(action)) return { ...record, ...initialRecord };
  if (!createSuccessRequestAction.match(action)) return record;
  const requests = record.requests.map((request, position) =>
    position === action.data ? { ...request, success: true } : request,
  );
  return { ...record, requests };
}

/** The record of the explore layer, a part of the explore tab's branch. */
export const exploreHttpReducer = (record: HttpChainRecord = initialRecord, action: Action) =>
  chainRecord(record, action);

const initialBranch: HttpBranch = {
  ...initialRecord,
  currentMapApiCallRequests: [],
  lostChains: [],
  isReplaying: false,
};

// Written without Immer, since the branch holds functions, forms and abort controllers.
export function httpRequestReducer(branch: HttpBranch = initialBranch, action: Action): HttpBranch {
  if (addMapApiCall.match(action)) {
    return { ...branch, currentMapApiCallRequests: [...branch.currentMapApiCallRequests, action.data] };
  }
  if (resetMapApiCalls.match(action)) return { ...branch, currentMapApiCallRequests: [] };
  if (setLostChains.match(action)) return { ...branch, lostChains: action.data };
  if (setReplaying.match(action)) return { ...branch, isReplaying: action.data };
  return chainRecord(branch, action);
}
