import { type ReactNode, useLayoutEffect } from 'react';
import { asAgent, viewAgent } from '../../agent/actions';
import { useIsOnTop } from '../../core/screen';
import { useAppDispatch, useAppSelector } from '../../core/store';
import GuestLandingComponent from '../landing/GuestLandingComponent';
import NormalUserHomeProfile from './NormalUserHomeProfile';

/** Puts the user's own agent back on show whenever the tab is in sight: the pages above it show other agents. */
function useOwnAgentOnShow() {
  const dispatch = useAppDispatch();
  const isInSight = useIsOnTop();
  const user = useAppSelector((state) => state.auth.user);
  const shown = useAppSelector((state) => state.agent.view.agent);
  const isDue = isInSight && !!user?.agent && user.agent.id !== shown?.id;
  useLayoutEffect(() => {
    if (isDue && user?.agent) dispatch(viewAgent(asAgent(user.agent, user)));
  }, [isDue, user, dispatch]);
}

/** The profile tab: the way in for a guest, the own page for a user, and for an agent the profile that others see. */
export default function ProfileComponent({ ownAgentProfile }: { ownAgentProfile?: ReactNode }) {
  const user = useAppSelector((state) => state.auth.user);
  useOwnAgentOnShow();
  if (!user) return <GuestLandingComponent />;
  if (user.agent && ownAgentProfile) return ownAgentProfile;
  return <NormalUserHomeProfile />;
}
