import { useEffect, useRef, useState } from 'react';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { MissingProfile } from '../../kit/profile/MissingProfile';
import { useLatest } from '../../platform/useLatest';
import type { ShownAgent } from '../actions';
import { ShownAgentPage } from '../ShownAgentPage';
import { AgentPage } from './AgentPage';
import { fetchData } from './requests';

/** The profile of the agent that was opened last. */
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

  // Fetched again when the viewer changes, on whom parts of the record depend, and when a link to the same agent has
  // replaced the record by a bare id.
  const fetchedFor = useRef<number | null>(undefined);
  const isWhole = !!agent.regions;
  const onDue = useLatest(load);
  useEffect(() => {
    if (!isOnTop || (isWhole && fetchedFor.current === viewerId)) return;
    fetchedFor.current = viewerId;
    onDue.current();
  }, [isOnTop, isWhole, viewerId, onDue]);

  return agent.user ? <AgentPage agent={agent} /> : <MissingProfile onRetry={hasEnded ? load : undefined} />;
}
