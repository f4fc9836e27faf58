import { useLayoutEffect } from 'react';
import type { CardProps } from '../../advertisement/card/AdvertisementCard';
import { ExploreAdvertisementCard } from '../../advertisement/card/ExploreAdvertisementCard';
import { useAppSelector, useAppStore } from '../../core/store/store';
import { convertMapRegionToPolygon } from '../../reference/places/geometry';
import {
  type AdvertisementSortingType,
  createChangeShouldUpdateMapAction,
  createChangeSortingTypeAction,
} from '../actions';
import { changeShape } from '../map/requests';
import { sendFilterRequest } from './requests';
import { SearchResults } from './SearchResults';

const Card = (props: CardProps) => <ExploreAdvertisementCard {...props} isFullWidth />;

/** The list of the search tab. */
export default function AdvertisementListComponent() {
  const { dispatch, getState } = useAppStore();
  const { data: page, is_fetching, error } = useAppSelector(({ r }) => r.advertisement.api.filter);
  const sorting = useAppSelector(({ r }) => r.advertisement.filters.sorting);

  // Starts before the first paint. Otherwise the empty list would say "nothing found" before it has searched.
  useLayoutEffect(() => {
    const center = getState().r.map.center_location;
    // A place was chosen while the map was closed, so the list has to change the area itself.
    if (center.should_update_map) {
      dispatch(createChangeShouldUpdateMapAction());
      dispatch(changeShape(convertMapRegionToPolygon(center)));
    }
    dispatch(sendFilterRequest());
  }, [dispatch, getState]);

  const sort = (id: AdvertisementSortingType) => {
    dispatch(createChangeSortingTypeAction(id));
    dispatch(sendFilterRequest());
  };

  return (
    <SearchResults
      page={page}
      Card={Card}
      isLoading={is_fetching}
      hasFailed={error !== null}
      onLoadPage={(number) => dispatch(sendFilterRequest({ page: number }))}
      nearEnd={0.4}
      sorting={sorting}
      isSortable={page.data.length > 0}
      onSort={sort}
    />
  );
}
