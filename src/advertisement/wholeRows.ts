import type { Page } from '../core/types';
import type { AdvertisementItem, Banner } from './types';

const isWhole = (row: AdvertisementItem | Banner | null) =>
  !!row && ('estate' in row ? !!row.estate?.estate_type && !!row.advertisement_type : 'type' in row);

/** The page without the homes that lack what every pin and card shows: one of them must not cost the others. */
export const wholeRows = <Row extends AdvertisementItem | Banner>(page: Page<Row>): Page<Row> =>
  page.data.every(isWhole) ? page : { ...page, data: page.data.filter(isWhole) };
