import { type ComponentType, useState } from 'react';
import { useRecordOnShow } from '../core/navigation/recordOnShow';
import { useAppDispatch } from '../core/store/store';
import { MissingProfile } from '../kit/profile/MissingProfile';
import type { AgentProps } from './actions';
import { agentOnShow } from './onShow';

/** A page about the agent on show. A sign-out removes the user's own agent, whom the retry then fetches as a guest. */
export function ShownAgentPage({ Page }: { Page: ComponentType<AgentProps> }) {
  const dispatch = useAppDispatch();
  const agent = useRecordOnShow(agentOnShow);
  const [id, setId] = useState(agent?.id);
  if (agent && agent.id !== id) setId(agent.id);
  if (agent) return <Page key={agent.id} agent={agent} />;
  return <MissingProfile onRetry={id === undefined ? undefined : () => dispatch(agentOnShow.putBack({ id }))} />;
}
