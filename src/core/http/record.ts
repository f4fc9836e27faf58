import type { Action } from '../store';
import type { Chain, DataExtractor, HttpCallbacks, HttpRequestSpec } from './types';

// Both HTTP layers write their record with these texts, and both records follow them.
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
export interface HttpBranch extends HttpChainRecord {
  currentMapApiCallRequests: MapApiCall[];
  lostChains: Chain[];
  isReplaying: boolean;
}

export const createSetAction = (data: Partial<HttpChainRecord>) => ({ type: SET, data }) as const;
export const createResetAction = () => ({ type: RESET }) as const;
export const createSuccessRequestAction = (data: number) => ({ type: SUCCESS_REQUEST, data }) as const;
export const addMapApiCall = (data: MapApiCall) => ({ type: ADD_MAP_API_CALL, data }) as const;
export const resetMapApiCalls = () => ({ type: RESET_IN_PROGRESS_MAP_API_CALL }) as const;
export const setLostChains = (data: Chain[]) => ({ type: SET_LOST_CHAINS, data }) as const;
export const setReplaying = (data: boolean) => ({ type: SET_REPLAYING, data }) as const;

const initialRecord: HttpChainRecord = {
  requests: [],
  masterResponse: null,
  callbacks: null,
  dataExtractor: null,
  isFetching: false,
};

function chainRecord<Record extends HttpChainRecord>(record: Record, action: Action): Record {
  switch (action.type) {
    case SET:
      return { ...record, ...action.data };
    case RESET:
      return { ...record, ...initialRecord };
    case SUCCESS_REQUEST:
      return {
        ...record,
        requests: record.requests.map((request, position) =>
          position === action.data ? { ...request, success: true } : request,
        ),
      };
    default:
      return record;
  }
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

// Plain copies, not drafts: the branch holds functions, forms and abort handles.
export function httpRequestReducer(branch: HttpBranch = initialBranch, action: Action): HttpBranch {
  switch (action.type) {
    case ADD_MAP_API_CALL:
      return { ...branch, currentMapApiCallRequests: [...branch.currentMapApiCallRequests, action.data] };
    case RESET_IN_PROGRESS_MAP_API_CALL:
      return { ...branch, currentMapApiCallRequests: [] };
    case SET_LOST_CHAINS:
      return { ...branch, lostChains: action.data };
    case SET_REPLAYING:
      return { ...branch, isReplaying: action.data };
    default:
      return chainRecord(branch, action);
  }
}
