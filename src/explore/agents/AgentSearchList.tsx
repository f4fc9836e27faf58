/*
 * Joins the stored agent search to the shared searchable list. The agents and the filters come
 * from the caller, while the progress, the failure and the last question come from the store. What
 * the user types or asks for goes back as actions, and the list changes when the store does.
 */
import { type ReactElement, useLayoutEffect } from 'react';
import { type AgentFilterRecord, createChangeFilterKeywordsAction } from '../../agent/search/actions';
import type { AgentItem } from '../../agent/types';
import type { StoredPage } from '../../core/lists/pages';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { type ListSortingType, SearchableList } from '../../kit/lists/SearchableList';
import { hasFilter } from './hasFilter';
import { agentSearchDebounce, restoreOrder, type sendAgentFilterRequest } from './requests';

const AgentSortingType: ListSortingType[] = [
  { id: 1, title: 'پیشنهاد ما', sortText: 'our_suggestion' },
  { id: 2, title: 'بالاترین امتیاز', sortText: 'average_overall_rate' },
  { id: 3, title: 'بیشترین تعداد نظرات', sortText: 'number_of_reviews' },
  { id: 4, title: 'بیشترین توصیه شده', sortText: '' },
];

interface AgentSearchListProps {
  agents: StoredPage<AgentItem>;
  /**
   * Used twice: the list gets the record itself, and `hasFilter` works out from it whether a
   * filter is set.
   */
  filters: AgentFilterRecord;
  /**
   * Has to be the same function from render to render. The effect below depends on it, so a new
   * one each time would restore the order again and again.
   */
  search: typeof sendAgentFilterRequest;
  renderItem: (agent: AgentItem) => ReactElement;
  openFilter: () => void;
}

/** The agents that the map has found in its area. */
export function AgentSearchList({ agents, filters, search, renderItem, openFilter }: AgentSearchListProps) {
  const dispatch = useAppDispatch();
  // This branch holds the state of the searches of both generations.
  const { is_fetching, has_failed, asked } = useAppSelector(({ r }) => r.agent.view);

  // The list always opens in the default order, but the last visit may have chosen another one.
  useLayoutEffect(() => {
    // A layout effect runs before the browser or device paints, so the restoring has begun before
    // the user sees the list. It runs again each time the list is mounted.
    dispatch(restoreOrder(search));
  }, [dispatch, search]);

  // `typing` is a debounce made outside the component, so a new render does not replace it while
  // the user is typing.
  return (
    <SearchableList
      label="مشاورین املاک"
      placeHolder="جستجوی نام، نام خانوادگی یا کد مشاور"
      emptyText="هیچ مشاور املاکی در این محدوده یافت نشد"
      page={agents}
      renderItem={renderItem}
      isLoading={is_fetching}
      hasFailed={has_failed}
      filters={filters}
      asked={asked}
      typing={agentSearchDebounce}
      sortingTypes={AgentSortingType}
      onChangeKeywords={(keywords) => dispatch(createChangeFilterKeywordsAction(keywords))}
      onSearch={(question) => dispatch(search(question))}
      hasFilter={hasFilter(filters)}
      openFilter={openFilter}
    />
  );
}
