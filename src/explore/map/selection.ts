import { useAppSelector } from '../../core/store/store';
import { isBanner } from '../actions';

/** Whether a card is open on the map: the buttons make room for it. */
export const useHasSelection = () => useAppSelector(({ r }) => r.advertisement.meta.active_advertisement !== null);

/** The home whose card is open; 0 when there is none, or a banner's. */
export const useSelectedId = () =>
  useAppSelector(({ r }) => {
    const row = r.advertisement.meta.active_advertisement;
    return row && !isBanner(row) ? row.id : 0;
  });
