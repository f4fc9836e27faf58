import { advertisementShowRequest } from '../advertisement/requests';
import { createViewAgencyAction } from '../agency/requests';
import { type ServerRequest, serverRequest } from '../core/http/request';
import type { Thunk } from '../core/store/store';
import {
  advertisementsIndexTypes,
  agenciesIndexTypes,
  createChangeInitialDirectionAction,
  createChangeInitialPositionAction,
} from './actions';
import { circleAround } from './geometry';
import type { ArMode, AugmentedBranch, DevicePosition } from './types';

/** The generation's HTTP layer, and the signal that aborts the call when the visit ends. */
type Call = Pick<ServerRequest<unknown>, 'via' | 'signal'>;
type Body = { shape: ReturnType<typeof circleAround> };

export const sendArAdvertisementsRequest = (body: Body, call: Call) =>
  serverRequest({
    method: 'post',
    path: '/api/advertisement/filter',
    types: advertisementsIndexTypes,
    body,
    isPublic: true,
    ...call,
  });

export const sendArAgenciesRequest = (body: Body, call: Call) =>
  serverRequest({
    method: 'post',
    path: '/api/agency/filter',
    types: agenciesIndexTypes,
    body,
    isPublic: true,
    ...call,
  });

/** Stores the position of the device, and searches around it. */
export const changeInitialPosition =
  (coords: DevicePosition, call: Call): Thunk =>
  (dispatch) => {
    const body = { shape: circleAround(coords) };
    dispatch(sendArAdvertisementsRequest(body, call));
    dispatch(sendArAgenciesRequest(body, call));
    dispatch(createChangeInitialPositionAction(coords));
  };

/** The same for the native view, which needs no first heading. */
export const fetchArData =
  (coords: DevicePosition, call: Call): Thunk =>
  (dispatch) => {
    dispatch(changeInitialPosition(coords, call));
    dispatch(createChangeInitialDirectionAction({}));
  };

export const repeatFailedSearches =
  ({ advertisements, agencies, status }: AugmentedBranch, call: Call): Thunk =>
  (dispatch) => {
    if (!status.initial_position) return;
    const body = { shape: circleAround(status.initial_position) };
    if (advertisements.hasFailed) dispatch(sendArAdvertisementsRequest(body, call));
    if (agencies.hasFailed) dispatch(sendArAgenciesRequest(body, call));
  };

/** Opens the page of the home or the agency whose card was tapped. */
export const openCard = (mode: ArMode, id: number): Thunk<unknown> =>
  mode === 'advertisements' ? advertisementShowRequest(id) : createViewAgencyAction(id);
