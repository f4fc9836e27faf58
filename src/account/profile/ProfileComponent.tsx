import { type ReactNode, useLayoutEffect } from 'react';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import GuestLandingComponent from '../landing/GuestLandingComponent';
import { showOwnAgent } from '../requests';
import NormalUserHomeProfile from './NormalUserHomeProfile';

/** Puts the user's own agent back on show whenever the tab is in sight: the pages above it show other agents. */
function useOwnAgentOnShow() {
  const dispatch = useAppDispatch();
  const isInSight = useIsOnTop();
  const user = useAppSelector((state) => state.auth.user);
  const shown = useAppSelector((state) => state.agent.view.agent);
  const isDue = isInSight && !!user?.agent && user.agent.id !== shown?.id;
  useLayoutEffect(() => {
    if (isDue) dispatch(showOwnAgent());
  }, [isDue, dispatch]);
}

/** The profile tab: the way in for a guest, the own page for a user, and for an agent the profile that others see. */
export default function ProfileComponent({ ownAgentProfile }: { ownAgentProfile: ReactNode }) {
  const user = useAppSelector((state) => state.auth.user);
  useOwnAgentOnShow();
  if (!user) return <GuestLandingComponent />;
  if (user.agent) return ownAgentProfile;
  return <NormalUserHomeProfile />;
}
