import { type ReactElement, useLayoutEffect } from 'react';
import { type AgencyFilterRecord, createChangeKeywordsAction } from '../../agency/search/actions';
import type { AgencyItem } from '../../agency/types';
import { createDebounce } from '../../core/debounce';
import type { StoredPage } from '../../core/lists/pages';
import type { PageQuestion } from '../../core/lists/search';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { type ListSortingType, SearchableList } from '../../kit/lists/SearchableList';
import type { sendAgencyFilterRequest } from './requests';

const AgencySortingType: ListSortingType[] = [
  { id: 1, title: 'پیشنهاد ما', sortText: 'our_suggestion' },
  { id: 2, title: 'بالاترین امتیاز', sortText: 'overall_rate' },
];

const typing = createDebounce();

interface AgencySearchListProps {
  agencies: StoredPage<AgencyItem>;
  filters: AgencyFilterRecord;
  search: typeof sendAgencyFilterRequest;
  /** The page and the order that the list loads when it opens, if they differ from the defaults of `search`. */
  opening?: PageQuestion;
  renderItem: (agency: AgencyItem) => ReactElement;
}

/** The agencies of the area that the map shows. The map does not load them, so the list does each time it opens. */
export function AgencySearchList({ agencies, filters, search, opening, renderItem }: AgencySearchListProps) {
  const dispatch = useAppDispatch();
  // This branch holds the state of the searches of both generations.
  const { isFetching, hasFailed, asked } = useAppSelector(({ r }) => r.agency.view);

  // Starts before the first paint. Otherwise the empty list would say "nothing found" before it has searched.
  useLayoutEffect(() => {
    dispatch(search(opening));
  }, [dispatch, search, opening]);

  return (
    <SearchableList
      label="آژانس ها"
      placeHolder="جستجوی نام یا کد آژانس"
      emptyText="هیچ آژانس املاکی در این محدوده یافت نشد"
      page={agencies}
      renderItem={renderItem}
      isLoading={isFetching}
      hasFailed={hasFailed}
      filters={filters}
      asked={asked}
      typing={typing}
      sortingTypes={AgencySortingType}
      onChangeKeywords={(keywords) => dispatch(createChangeKeywordsAction(keywords))}
      onSearch={(question) => dispatch(search(question))}
    />
  );
}
