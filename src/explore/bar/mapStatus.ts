/*
 * Picks the one text that describes a map's search. `mapStatus` takes the parts from the store,
 * and `statusOf` chooses by the first case that fits, so the order of its tests sets which message
 * wins.
 */
import { format } from '../../core/format';
import type { StoredPage } from '../../core/lists/pages';
import type { StoreState } from '../../core/store/store';
import { InterfaceDictionary } from '../../reference/dictionary';
import { maxZoomLevel } from '../../reference/places/geometry';

const { connection_error, found_no_advertisement, show_from_x_to_y } = InterfaceDictionary;

export const connectionError = connection_error.fa;
export const comeNearer = 'لطفا کمی بیشتر زوم کنید!';

interface SearchState {
  found: Pick<StoredPage<unknown>, 'to' | 'total'>;
  isFetching: boolean;
  hasFailed: boolean;
  zoom: number;
}

/** The text that a map shows about its search; null while it is searching. */
export function statusOf({ found, isFetching, hasFailed, zoom }: SearchState): string | null {
  if (isFetching) return null;
  // Comes before the failure, so a map that is too far out asks for more zoom even after an error.
  if (zoom < maxZoomLevel) return comeNearer;
  if (hasFailed) return connectionError;
  // `== null` also catches undefined, but lets 0 through to its own case below.
  if (found.to == null) return found_no_advertisement.fa;
  if (found.total == null) return connectionError;
  // Nothing has been searched yet: the first search is about to start.
  if (found.to === 0) return null;
  return format(show_from_x_to_y.fa, found.to, found.total);
}

export function mapStatus({ r }: StoreState) {
  const { data, error, is_fetching } = r.advertisement.api.filter;
  return statusOf({
    found: data,
    isFetching: is_fetching,
    hasFailed: error !== null,
    zoom: r.map.center_location.zoom,
  });
}
