import { useLayoutEffect } from 'react';
import { createChangeFilterKeywordsAction } from '../../agent/search/actions';
import type { AgentItem } from '../../agent/types';
import { createDebounce } from '../../core/debounce';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { type ListSortingType, SearchableList } from '../../kit/lists/SearchableList';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';
import { ExploreAgentCardComponent } from './ExploreAgentCardComponent';
import { hasFilter } from './hasFilter';
import { restoreOrder, sendAgentFilterRequest } from './requests';

const agentSortingTypes: ListSortingType[] = [
  { id: 1, title: 'پیشنهاد ما', sortText: 'our_suggestion' },
  { id: 2, title: 'بالاترین امتیاز', sortText: 'average_overall_rate' },
  { id: 3, title: 'بیشترین تعداد نظرات', sortText: 'number_of_reviews' },
  { id: 4, title: 'بیشترین توصیه شده', sortText: '' },
];

const typing = createDebounce();
const drawCard = (agent: AgentItem) => <ExploreAgentCardComponent data={agent} />;

/** The agents that the map has found in its area. */
export function ExploreAgentListComponent() {
  const dispatch = useAppDispatch();
  const { push } = useTabHistory();
  const { agents, filters, is_fetching, has_failed, asked } = useAppSelector(({ r }) => r.agent.view);

  // The list opens in its first order, and may have been left in another one.
  useLayoutEffect(() => {
    dispatch(restoreOrder());
  }, [dispatch]);

  return (
    <SearchableList
      label="مشاورین املاک"
      placeHolder="جستجوی نام، نام خانوادگی یا کد مشاور"
      emptyText="هیچ مشاور املاکی در این محدوده یافت نشد"
      page={agents}
      renderItem={drawCard}
      isLoading={is_fetching}
      hasFailed={has_failed}
      filters={filters}
      asked={asked}
      typing={typing}
      sortingTypes={agentSortingTypes}
      onChangeKeywords={(keywords) => dispatch(createChangeFilterKeywordsAction(keywords))}
      onSearch={(question) => dispatch(sendAgentFilterRequest(question))}
      hasFilter={hasFilter(filters)}
      openFilter={() => push(routes.main_tabs.explore.agent_agency_list.agent.filter._)}
    />
  );
}
