/*
 * Connects the shared agent list to the `agent.view` state, the request of this folder and the
 * page for filters. Unlike the agency tab it gives no opening order, and showing it sends no
 * request.
 */
import { AgentListCardComponent } from '../../agent/card/AgentListCardComponent';
import type { AgentItem } from '../../agent/types';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AgentSearchList } from '../../explore/agents/AgentSearchList';
import { sendAgentFilterRequest } from './requests';

/**
 * Defined outside the component, so the list gets the same function at each render.
 */
const renderCard = (agent: AgentItem) => <AgentListCardComponent data={agent} />;

export function AgentListTabComponent() {
  const dispatch = useAppDispatch();
  const { agents, filters } = useAppSelector(({ agent }) => agent.view);
  return (
    <AgentSearchList
      agents={agents}
      filters={filters}
      search={sendAgentFilterRequest}
      renderItem={renderCard}
      openFilter={() => dispatch(createNavigate('AgentFilter'))}
    />
  );
}
