import { createReducer } from '@reduxjs/toolkit';
import type { StoredPage } from '../../core/lists/pages';
import type { AgentRequest, BuyerRequest } from '../types';

type Interest = AgentRequest['pivot']['status'];

const initialAgentRequests = {
  index_requests: { data: [] } as StoredPage<AgentRequest> & { interval_until_next_update?: number },
  is_fetching: false,
  like_or_dislike: { is_fetching: false, data: null as { id: number; status: Interest } | null },
  filter: {
    status: null as Interest,
    region_ids: [] as number[],
    types: [] as BuyerRequest['type'][],
    order: 'id',
    direction: 'desc' as 'desc' | 'asc',
  },
};

export const agentRequestsReducer = createReducer(initialAgentRequests, () => {});
