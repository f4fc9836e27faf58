/*
 * Shows the homes of the shared search state as a list that can be sorted and loaded page by page.
 * When it opens, and whenever the map's centre changes, an effect decides whether to search again.
 * Paging, retrying and sorting all go through the same request.
 */
import { useEffect } from 'react';
import type { CardProps } from '../../advertisement/card/AdvertisementCard';
import { AdvertisementCardComponent } from '../../advertisement/card/AdvertisementCardComponent';
import { nextPage } from '../../core/lists/pages';
import { useAppSelector, useAppStore } from '../../core/store/store';
import type { AdvertisementSortingType } from '../../explore/actions';
import { SearchResults } from '../../explore/list/SearchResults';
import { Container } from '../../kit/layout/Container';
import { Indicator } from '../../kit/loading/Indicator';
import { regionOf } from '../map/camera';
import { createChangeSortingOrderAction } from '../search/actions';
import { isListOutdated, moveList, sendAdvertisementFilterRequest } from '../search/requests';

/**
 * Defined outside the component to keep its identity; a new function on each render would make
 * React mount all cards anew.
 */
const Card = (props: CardProps) => <AdvertisementCardComponent {...props} fullWidth />;

/** What the map has found, as a list. */
export function AdvertisementViewList() {
  const { dispatch, getState } = useAppStore();
  const { advertisements, isFetching, hasSearchFailed, sortingOrder } = useAppSelector(
    ({ advertisement }) => advertisement.view,
  );
  const center = useAppSelector((state) => state.public.map_center_point);

  useEffect(() => {
    // A pending move of the map comes first and searches for its region; otherwise a search runs
    // only if the list is outdated. `getState` reads the state at that moment, so changes of the
    // results do not run the effect again.
    if (center.shouldUpdateMap) dispatch(moveList(regionOf(center)));
    else if (isListOutdated(getState())) dispatch(sendAdvertisementFilterRequest());
  }, [center, dispatch, getState]);

  // Retrying uses it too, with the next page, or page 1 if `nextPage` gives none.
  const loadNextPage = (page: number) => dispatch(sendAdvertisementFilterRequest({ page }));
  const sort = (key: AdvertisementSortingType) => {
    // The order is stored before the search, which gets only its default arguments and so starts
    // the list over.
    dispatch(createChangeSortingOrderAction(key));
    dispatch(sendAdvertisementFilterRequest());
  };

  return (
    <Container.FlexOne>
      <SearchResults
        page={advertisements}
        Card={Card}
        isLoading={isFetching}
        hasFailed={hasSearchFailed}
        onLoadPage={loadNextPage}
        onRetry={() => loadNextPage(nextPage(advertisements) ?? 1)}
        nearEnd={0.8}
        sorting={sortingOrder}
        isSortable
        onSort={sort}
      />
      <Indicator isActive={isFetching && advertisements.data.length > 0} pointerEvents="none" />
    </Container.FlexOne>
  );
}
