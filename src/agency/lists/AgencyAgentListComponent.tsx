/*
 * Shows the agents of one agency as a paged list of cards. The hook fixes the agency for the life
 * of the screen and loads the first page, while the rows come from a store list that other
 * agencies' screens fill too. For that reason the screen checks whose list it is when it comes
 * back on top.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AgentItem } from '../../agent/types';
import { listOf } from '../../core/lists/ownedList';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { PagedList } from '../../kit/lists/PagedList';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { AGENTS_TITLE, AgentCardComponent } from './AgentCardComponent';
import { indexAgencyAgentListRequest } from './requests';
import { useAgencyList } from './useAgencyList';

/** All agents of an agency. */
export default function AgencyAgentListComponent() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { agency, load } = useAgencyList(indexAgencyAgentListRequest);
  // What is left after taking out the owner and the two flags is handed to the list as its page.
  const { of, isLoading, hasFailed, ...page } = useAppSelector((state) =>
    listOf(state.agent.view.agentsList, agency?.id ?? null),
  );
  // Say agency 1's agents are open and agency 4's are loaded on a screen above. On the way back
  // the owner is no longer 1, so load() without a page asks for page 1 again. If the list still
  // belongs to this agency, the loaded pages stay. Without an agency, load does nothing.
  useOnTopAgain(() => {
    if (of !== agency?.id) load();
  });
  // The agency object stays the same while the screen is mounted, so this function does too, and
  // loading a page does not hand the list a new renderer.
  const renderCard = useCallback(
    (agent: AgentItem) => <AgentCardComponent agent={agent} agentManager={agency?.manager} style={styles.card} />,
    [agency],
  );
  return (
    <>
      <StatusBarLook content="dark" />
      <TitleBarComponent
        titleText={AGENTS_TITLE}
        iconName="cancel"
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      <PagedList
        label={AGENTS_TITLE}
        page={page}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onLoadPage={load}
        nearEnd={0.4}
        renderItem={renderCard}
        gap={12}
        style={styles.list}
        contentStyle={[styles.rows, { paddingBottom: bottom }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: '#F7F8F9' },
  rows: { paddingTop: 12, paddingHorizontal: 15 },
  card: {
    paddingHorizontal: 18,
    borderBottomWidth: 0,
    borderRadius: 8,
    backgroundColor: colors.white,
    ...shadow('0 1px 2px #2e34401a'),
  },
});
