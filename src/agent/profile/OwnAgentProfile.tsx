import { useEffect } from 'react';
import { refreshUser } from '../../account/requests';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { asAgent } from '../actions';
import { AgentPage } from './AgentPage';

/** The profile tab of a user who is an agent. It keeps showing them while pages above it show other agents. */
export default function OwnAgentProfile() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.auth.user);
  const shown = useAppSelector(({ agent: { view }, auth }) =>
    view.agent?.id === auth.user?.agent?.id ? view.agent : null,
  );
  useEffect(() => dispatch(refreshUser()), [dispatch]);
  if (!user?.agent) return null;
  return <AgentPage agent={shown?.regions ? shown : asAgent(user.agent, user)} isTab />;
}
