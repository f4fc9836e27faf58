/*
 * Connects the map's cards to the store. A swipe dispatches the row it stops at, and that row
 * comes back as `selected`, which lets the list of cards grow by the next home.
 */
import { ExploreAdvertisementCard } from '../../../advertisement/card/ExploreAdvertisementCard';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { createSetSelectedAdvertisementAction } from '../../actions';
import { MapCards } from './MapCards';

export function Carousel() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ r }) => r.advertisement.meta.active_advertisement);
  const found = useAppSelector(({ r }) => r.advertisement.api.filter.data.data);
  return (
    <MapCards
      selected={selected}
      found={found}
      Card={ExploreAdvertisementCard}
      onSelect={(row) => dispatch(createSetSelectedAdvertisementAction(row))}
    />
  );
}
