import type { Region } from '../../reference/region';

export const CHANGE_SHOULD_GO_BACK = 'SEARCH_CITY_AND_REGION_CHANGE_SHOULD_GO_BACK';
export const CHANGE_SHOULD_SET_CENTER_POINT = 'SEARCH_CITY_AND_REGION_CHANGE_SHOULD_SET_CENTER_POINT';
export const CHANGE_NAVIGATE_TO = 'SEARCH_CITY_AND_REGION_CHANGE_NAVIGATE_TO';
export const CHANGE_SELECTED_REGION = 'SEARCH_CITY_AND_REGION_CHANGE_SELECTED_REGION';
export const REQUEST_REGIONS = 'SEARCH_CITY_AND_REGION_REQUEST_REGIONS';
export const SUCCESS_REGIONS = 'SEARCH_CITY_AND_REGION_SUCCESS_REGIONS';
export const FAIL_REGIONS = 'SEARCH_CITY_AND_REGION_FAIL_REGIONS';
export const STOP_REGIONS = 'SEARCH_CITY_AND_REGION_STOP_REGIONS';
export const CLEAR_REGIONS = 'SEARCH_CITY_AND_REGION_CLEAR_REGIONS';

export const setShouldGoBack = (data: boolean) => ({ type: CHANGE_SHOULD_GO_BACK, data }) as const;
export const setShouldSetCenterPoint = (data: boolean) => ({ type: CHANGE_SHOULD_SET_CENTER_POINT, data }) as const;
export const setNagivateTo = (data: string | null) => ({ type: CHANGE_NAVIGATE_TO, data }) as const;
export const setSelectedRegion = (data: Region) => ({ type: CHANGE_SELECTED_REGION, data }) as const;
export const request = () => ({ type: REQUEST_REGIONS }) as const;
export const success = (data: unknown) => ({ type: SUCCESS_REGIONS, data }) as const;
export const failure = (data: unknown) => ({ type: FAIL_REGIONS, data }) as const;
/** Nobody waits for an answer any more, and none is missed. */
export const stopped = () => ({ type: STOP_REGIONS }) as const;
export const clearRegions = () => ({ type: CLEAR_REGIONS }) as const;
