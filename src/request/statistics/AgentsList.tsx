/*
 * Shows the agents of one request in two tabs that share a single slice of the store. Opening the
 * page or changing the tab asks for the list anew, and the list itself asks for further pages with
 * the same request and tab. What is shown comes back through the slice, not from the call's
 * result.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AgentListCardComponent } from '../../agent/card/AgentListCardComponent';
import type { AgentItem } from '../../agent/types';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { TwoTabBar } from '../../kit/layout/TwoTabBar';
import { PagedList } from '../../kit/lists/PagedList';
import { colors } from '../../kit/theme/colors';
import { agentsListRequest } from '../matches/requests';

const tabs = [
  { key: 'LikedAgents', label: 'نشان کرده اند' },
  { key: 'AllAgents', label: 'همه' },
] as const;

/**
 * Defined outside the component, so its identity stays the same between renders and gives the list
 * no cause to draw its rows again.
 */
const renderAgent = (agent: AgentItem) => <AgentListCardComponent data={agent} />;

/** The agents who have seen a request: all of them, or those who have marked it. */
export default function AgentsList() {
  const dispatch = useAppDispatch();
  // The route must be opened with a `requestId`; without params this line throws.
  const { requestId } = useRoute<'AgentsList'>().params!;
  // Holds the agents of whichever tab or request was asked for last, so it can still be the
  // earlier one's at the first render.
  const { agents, isFetching, hasFailed } = useAppSelector((state) => state.request.view.agentsList);
  // The page opens on all agents, although that tab stands second in the bar.
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('AllAgents');
  // Goes into the first call and into those for later pages, so that both ask for the same
  // selection.
  const isLiked = tab === 'LikedAgents' || '';

  // Before the first paint, which would show the agents of another tab or request.
  useLayoutEffect(() => {
    dispatch(agentsListRequest(requestId, isLiked));
  }, [dispatch, requestId, isLiked]);

  return (
    <View style={styles.screen}>
      <TitleBarComponent
        titleText="مشاورینی که درخواست شما را دیده اند"
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      <TwoTabBar tabs={tabs} active={tab} onChange={setTab} duration={700} />
      <PagedList
        key={tab}
        page={agents}
        renderItem={renderAgent}
        isLoading={isFetching}
        hasFailed={hasFailed}
        emptyText="هیچ مشاور املاکی یافت نشد"
        onLoadPage={(page) => dispatch(agentsListRequest(requestId, isLiked, page))}
        gap={12}
        style={styles.list}
        contentStyle={styles.rows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1, backgroundColor: '#F4F6F9' },
  rows: { paddingTop: 14, paddingBottom: 60 },
});
