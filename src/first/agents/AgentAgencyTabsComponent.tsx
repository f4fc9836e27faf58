/*
 * Shows the list of agents or the list of agencies under a common top bar and tab bar. The chosen
 * tab is local state and starts with the agents, while the lists read their results from the
 * store. Closing goes back to the home tabs, not just one screen back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBackToTabs } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { AgentAgencyTabBarComponent } from '../../explore/agents/AgentAgencyTabBarComponent';
import { AgentAgencyTopBarComponent } from '../../explore/agents/AgentAgencyTopBarComponent';
import { colors } from '../../kit/theme/colors';
import { AgencyListTabComponent } from './AgencyListTabComponent';
import { AgentListTabComponent } from './AgentListTabComponent';

/**
 * The values serve both as the keys of the tab bar and as the state compared below. Only the
 * chosen list is mounted, so a switch discards the other's local state, and the agencies are
 * requested anew when their tab returns.
 */
const tabs = { agents: 'AgentList', agencies: 'AgencyList' };

/** The agents and the agencies of the area that the first map shows. */
export default function AgentAgencyTabsComponent() {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState(tabs.agents);
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <AgentAgencyTopBarComponent onClose={() => dispatch(goBackToTabs())} />
      <AgentAgencyTabBarComponent keys={tabs} active={tab} onChange={setTab} duration={700} />
      <View style={styles.list}>{tab === tabs.agents ? <AgentListTabComponent /> : <AgencyListTabComponent />}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1, backgroundColor: '#F7F8F9' },
});
