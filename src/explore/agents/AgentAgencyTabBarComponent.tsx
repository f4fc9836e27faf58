import { TwoTabBar } from '../../kit/layout/TwoTabBar';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';

const { agent, agency } = routes.main_tabs.explore.agent_agency_list;

const tabs = [
  { key: agent._, label: 'مشاورین املاک' },
  { key: agency._, label: 'آژانس ها' },
] as const;

export function AgentAgencyTabBarComponent() {
  const { pathname, replace } = useTabHistory();
  return <TwoTabBar tabs={tabs} active={pathname} onChange={replace} />;
}
