import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { MissingProfile } from '../../kit/profile/MissingProfile';
import type { ShownAgent } from '../actions';
import { ShownAgentPage } from '../ShownAgentPage';
import { AgentPage } from './AgentPage';
import { fetchData } from './requests';

/** The profile of whichever agent was opened here last. */
export default function AgentProfile() {
  return <ShownAgentPage Page={FetchedProfile} />;
}

function FetchedProfile({ agent }: { agent: ShownAgent }) {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const viewerId = useAppSelector(({ auth }) => auth.user?.id ?? null);
  const [hasEnded, setHasEnded] = useState(false);

  const load = async () => {
    setHasEnded(false);
    await dispatch(fetchData(agent));
    setHasEnded(true);
  };

  // A part of the record is about its viewer; and a link to the agent on show leaves nothing of it but the id.
  const fetchedFor = useRef<number | null>(undefined);
  const isWhole = !!agent.regions;
  const onDue = useEffectEvent(load);
  useEffect(() => {
    if (!isOnTop || (isWhole && fetchedFor.current === viewerId)) return;
    fetchedFor.current = viewerId;
    onDue();
  }, [isOnTop, isWhole, viewerId]);

  return agent.user ? <AgentPage agent={agent} /> : <MissingProfile onRetry={hasEnded ? load : undefined} />;
}
