import { format } from '../../core/format';
import type { StoreState } from '../../core/store/store';
import { InterfaceDictionary } from '../../reference/dictionary';
import { maxZoomLevel } from '../../reference/geometry';

const { connection_error, found_no_advertisement, show_from_x_to_y } = InterfaceDictionary;

export const connectionError = connection_error.fa;
export const comeNearer = 'لطفا کمی بیشتر زوم کنید!';

/** What the map says of its search; null while it is searching. */
export function mapStatus({ r }: StoreState): string | null {
  const { data, error, is_fetching } = r.advertisement.api.filter;
  if (is_fetching) return null;
  if (r.map.center_location.zoom < maxZoomLevel) return comeNearer;
  if (error !== null) return connectionError;
  if (data.to == null) return found_no_advertisement.fa;
  if (data.total == null) return connectionError;
  // Nothing has been asked yet: the first search is about to begin.
  if (data.to === 0) return null;
  return format(show_from_x_to_y.fa, data.to, data.total);
}
