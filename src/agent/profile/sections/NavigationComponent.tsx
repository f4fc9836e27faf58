/*
 * Builds the top bar of an agent's profile in one of two forms, chosen by isTab. Both can share
 * the agent; the form for the tab adds links to messages, favourites and options, with a dot on
 * the messages while the user has alerts.
 */
import { UserOptionsDictionary } from '../../../account/options/dictionary';
import { ProfileDictionary } from '../../../account/profile/dictionary';
import { createNavigate } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { ProfileBar } from '../../../kit/profile/ProfileBar';
import { shareProfile } from '../../../kit/profile/shareProfile';
import { fullName } from '../../../rules/names';
import type { AgentProps, ShownAgent } from '../../actions';

/**
 * Passes on just the id, name, rate and regions, so the rest of the record stays out of what is
 * shared.
 */
const shareAgent = ({ id, user, average_overall_rate: rate, regions }: ShownAgent) =>
  shareProfile('agent', { id, name: fullName(user), rate, regions });

/** The bar at the top. On the profile tab it links to the rest of the account, in place of the close button. */
export function NavigationComponent({ agent, isTab }: AgentProps & { isTab: boolean }) {
  const dispatch = useAppDispatch();
  const hasAlerts = useAppSelector(({ auth }) => auth.user?.has_alerts);
  const share = () => dispatch(shareAgent(agent));
  // Returns a handler, so calling it while rendering doesn't navigate yet; the press does.
  const open = (route: 'Messages' | 'LikedAdvertisements' | 'UserOptions') => () => dispatch(createNavigate(route));
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!isTab) return <ProfileBar onShare={share} />;
  return (
    <ProfileBar
      onShare={share}
      more={[
        { icon: 'messages', label: ProfileDictionary.messages, hasDot: hasAlerts, onPress: open('Messages') },
        { icon: 'heart', label: ProfileDictionary.favorites, onPress: open('LikedAdvertisements') },
      ]}
      corner={{ icon: 'menu', label: UserOptionsDictionary.options, onPress: open('UserOptions') }}
    />
  );
}
