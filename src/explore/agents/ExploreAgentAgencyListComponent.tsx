/*
 * Chooses what to draw from the tab's path alone: the filter page by itself, or the two bars with
 * one of the lists. Changing the list replaces the path, so the cross leads back to the page
 * before the lists and not to the other list.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { routes } from '../../reference/explorePaths';
import { ExploreAgencyListComponent } from '../agencies/ExploreAgencyListComponent';
import { useTabHistory } from '../history';
import { AgentAgencyTabBarComponent } from './AgentAgencyTabBarComponent';
import { AgentAgencyTopBarComponent } from './AgentAgencyTopBarComponent';
import { ExploreAgentListComponent } from './ExploreAgentListComponent';
import { ExploreAgentFilterComponent } from './filter/ExploreAgentFilterComponent';

const lists = routes.main_tabs.explore.agent_agency_list;
/**
 * The paths themselves are the keys, so `pathname` can serve as the active tab and a pressed key
 * can go straight to `replace`.
 */
const tabs = { agents: lists.agent._, agencies: lists.agency._ };

/** The agents and the agencies of the area that the map shows, and the page that filters the agents. */
export default function ExploreAgentAgencyListComponent() {
  const { pathname, replace, goBack } = useTabHistory();
  // The bare path names neither list, so it becomes that of the agents before the first paint.
  // With a push instead, going back would land on the bare path and be sent forward again.
  useLayoutEffect(() => {
    if (pathname === lists._) replace(lists.agent._);
  }, [pathname, replace]);

  // Has to come before the choice below, which would draw the agents for this path too. The filter
  // page takes the list's place, so the list is mounted anew on the return and restores its order
  // then.
  if (pathname === lists.agent.filter._) return <ExploreAgentFilterComponent />;
  return (
    <View style={styles.page}>
      <AgentAgencyTopBarComponent onClose={goBack} />
      <AgentAgencyTabBarComponent keys={tabs} active={pathname} onChange={replace} />
      {pathname === lists.agency._ ? <ExploreAgencyListComponent /> : <ExploreAgentListComponent />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F2F5FB' } });
