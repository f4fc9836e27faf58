import { agentListTypes } from '../../agent/actions';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import { agencyAdvertisementsTypes } from '../actions';

const signalOfAgents = newestOnly();

/** Asks for a page of the agents who work for an agency. */
export const indexAgencyAgentListRequest = (agencyId: number, { page = 1 } = {}) =>
  serverRequest({
    method: 'get',
    path: `/api/agency/${agencyId}/agent-cooperation`,
    params: { page },
    types: agentListTypes,
    about: { of: agencyId },
    signal: signalOfAgents(),
    isPublic: true,
  });

const signalOfAdvertisements = newestOnly();

/** Asks for a page of the homes that those agents offer. */
export const requestLoadAgencyAdvertisements = (agencyId: number, { page = 1 } = {}) =>
  serverRequest({
    method: 'get',
    path: `/api/agency/${agencyId}/advertisement-cooperation/index`,
    params: { page },
    types: agencyAdvertisementsTypes,
    about: { of: agencyId },
    signal: signalOfAdvertisements(),
    isPublic: true,
  });
