/*
 * Defines the actions of the place search: those that load places, and those that set what happens
 * once one is chosen. A load begins with `request` and ends with `success`, `failure` or
 * `stopped`.
 */
import { pageOf, readRegion } from '../../core/http/readers';
import { dataAction, defineAction } from '../../core/store/actions';
import { recordRequestTypes } from '../../core/store/requestTypes';
import type { Region } from '../../reference/places/region';

const CHANGE_SHOULD_GO_BACK = 'SEARCH_CITY_AND_REGION_CHANGE_SHOULD_GO_BACK';
const CHANGE_SHOULD_SET_CENTER_POINT = 'SEARCH_CITY_AND_REGION_CHANGE_SHOULD_SET_CENTER_POINT';
const CHANGE_NAVIGATE_TO = 'SEARCH_CITY_AND_REGION_CHANGE_NAVIGATE_TO';
const CHANGE_SELECTED_REGION = 'SEARCH_CITY_AND_REGION_CHANGE_SELECTED_REGION';
const REQUEST_REGIONS = 'SEARCH_CITY_AND_REGION_REQUEST_REGIONS';
const SUCCESS_REGIONS = 'SEARCH_CITY_AND_REGION_SUCCESS_REGIONS';
const FAIL_REGIONS = 'SEARCH_CITY_AND_REGION_FAIL_REGIONS';
const STOP_REGIONS = 'SEARCH_CITY_AND_REGION_STOP_REGIONS';
const CLEAR_REGIONS = 'SEARCH_CITY_AND_REGION_CLEAR_REGIONS';

export const setShouldGoBack = dataAction<boolean>(CHANGE_SHOULD_GO_BACK);
export const setShouldSetCenterPoint = dataAction<boolean>(CHANGE_SHOULD_SET_CENTER_POINT);
/**
 * With null, a choice opens no further page, since the search page pushes only a path that is set.
 */
export const setNagivateTo = dataAction<string | null>(CHANGE_NAVIGATE_TO);
export const setSelectedRegion = dataAction<Region>(CHANGE_SELECTED_REGION);
/**
 * The reader given here is for a page of regions. `askGeocoder` reads its answer itself and passes
 * `success` a record with `results` instead.
 */
export const regionsTypes = recordRequestTypes(pageOf(readRegion), REQUEST_REGIONS, SUCCESS_REGIONS, FAIL_REGIONS);
export const { request, success, failure } = regionsTypes;
/** The search was cancelled: it no longer runs, and has not failed. */
export const stopped = defineAction(STOP_REGIONS);
export const clearRegions = defineAction(CLEAR_REGIONS);
