import { success } from '../../agent/search/actions';
import type { AgentItem } from '../../agent/types';
import { mainLayer } from '../../core/http/mainLayer';
import type { Thunk } from '../../core/store/store';
import type { Page } from '../../core/types';
import { createAgencySearch } from '../../explore/agencies/requests';
import { createAgentSearch, signalOfAgentSearch } from '../../explore/agents/requests';

export const sendAgentFilterRequest = createAgentSearch(mainLayer, ({ agent }) => agent.view.filters);
export const sendAgencyFilterRequest = createAgencySearch(mainLayer, ({ agency }) => agency.view.filters);

/** Stores the agents that came with the map's homes, unless the list has searched with the same filters itself. */
export const receiveAgentsOfMap =
  (agents: Page<AgentItem>): Thunk =>
  (dispatch, getState) => {
    const { agent, r } = getState();
    const { asked, has_failed } = r.agent.view;
    if (asked?.filters === agent.view.filters && !has_failed) return;
    // Aborts a search that still runs for the earlier area.
    signalOfAgentSearch();
    dispatch(success(agents));
  };
