import { type ReactNode, useLayoutEffect } from 'react';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import GuestLandingComponent from '../landing/GuestLandingComponent';
import { showOwnAgent } from '../requests';
import NormalUserHomeProfile from './NormalUserHomeProfile';

/** Puts the user's own agent back on show when the tab is visible again, since pages above it may show other agents. */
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

/** The profile tab: the sign-in for a guest, the user's own page, or for an agent the profile that others see. */
export default function ProfileComponent({ ownAgentProfile }: { ownAgentProfile: ReactNode }) {
  const user = useAppSelector((state) => state.auth.user);
  useOwnAgentOnShow();
  if (!user) return <GuestLandingComponent />;
  if (user.agent) return ownAgentProfile;
  return <NormalUserHomeProfile />;
}
