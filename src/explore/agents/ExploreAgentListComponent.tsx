/*
 * Shows the agents that match the stored filters as cards. Both the agents and the filters come
 * from the store, so a finished search redraws the list without any state here.
 */
import type { AgentItem } from '../../agent/types';
import { useAppSelector } from '../../core/store/store';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';
import { AgentSearchList } from './AgentSearchList';
import { ExploreAgentCardComponent } from './ExploreAgentCardComponent';
import { sendAgentFilterRequest } from './requests';

/**
 * Kept outside the component, so the list gets the same function on each render.
 */
const renderCard = (agent: AgentItem) => <ExploreAgentCardComponent data={agent} />;

export function ExploreAgentListComponent() {
  const { push } = useTabHistory();
  const { agents, filters } = useAppSelector(({ r }) => r.agent.view);
  return (
    <AgentSearchList
      agents={agents}
      filters={filters}
      search={sendAgentFilterRequest}
      renderItem={renderCard}
      openFilter={() => push(routes.main_tabs.explore.agent_agency_list.agent.filter._)}
    />
  );
}
