/*
 * Fetches a request's profile from a given path and passes that path along in `about`, where the
 * reducer picks it up for a retry.
 */
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import { showRequestTypes } from './actions';

/**
 * Shared by the buyer's and the agent's paths, since both fill the same slice.
 */
const signalOfProfile = newestOnly();

export const loadRequestProfile = (path: string) =>
  serverRequest({
    method: 'get',
    path,
    types: showRequestTypes,
    about: { path },
    page: 'RequestProfile',
    signal: signalOfProfile(),
  });

/** Fetches one of the user's own requests for its profile. */
export const showUserRequest = (requestId: number) => loadRequestProfile(`/api/request/${requestId}`);
