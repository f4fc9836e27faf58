/*
 * Labels a bar of two tabs for agents and agencies, while the caller chooses the keys, such as
 * paths, that `active` and `onChange` use.
 */
import { TwoTabBar } from '../../kit/layout/TwoTabBar';

interface TabBarProps<Key> {
  keys: { agents: Key; agencies: Key };
  active: Key;
  onChange: (key: Key) => void;
  duration?: number;
}

export const AgentAgencyTabBarComponent = <Key extends string>({ keys, ...bar }: TabBarProps<Key>) => (
  <TwoTabBar
    {...bar}
    tabs={[
      { key: keys.agents, label: 'مشاورین املاک' },
      { key: keys.agencies, label: 'آژانس ها' },
    ]}
  />
);
