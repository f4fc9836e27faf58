import { useLayoutEffect } from 'react';
import { createChangeKeywordsAction } from '../../agency/search/actions';
import type { AgencyItem } from '../../agency/types';
import { createDebounce } from '../../core/debounce';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { type ListSortingType, SearchableList } from '../../kit/lists/SearchableList';
import { ExploreAgencyCardComponent } from './ExploreAgencyCardComponent';
import { sendAgencyFilterRequest } from './requests';

const agencySortingTypes: ListSortingType[] = [
  { id: 1, title: 'پیشنهاد ما', sortText: 'our_suggestion' },
  { id: 2, title: 'بالاترین امتیاز', sortText: 'overall_rate' },
];

const typing = createDebounce();
const drawCard = (agency: AgencyItem) => <ExploreAgencyCardComponent data={agency} />;

/** The agencies of the area that the map shows. The map does not ask for them, so the list does whenever it opens. */
export function ExploreAgencyListComponent() {
  const dispatch = useAppDispatch();
  const { list, filters, isFetching, hasFailed, asked } = useAppSelector(({ r }) => r.agency.view);

  // Before anything is painted: an empty list that has not been asked for yet must not say that nothing was found.
  useLayoutEffect(() => {
    dispatch(sendAgencyFilterRequest());
  }, [dispatch]);

  return (
    <SearchableList
      label="آژانس ها"
      placeHolder="جستجوی نام یا کد آژانس"
      emptyText="هیچ آژانس املاکی در این محدوده یافت نشد"
      page={list}
      renderItem={drawCard}
      isLoading={isFetching}
      hasFailed={hasFailed}
      filters={filters}
      asked={asked}
      typing={typing}
      sortingTypes={agencySortingTypes}
      onChangeKeywords={(keywords) => dispatch(createChangeKeywordsAction(keywords))}
      onSearch={(question) => dispatch(sendAgencyFilterRequest(question))}
    />
  );
}
