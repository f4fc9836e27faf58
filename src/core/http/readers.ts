import type { Alert, User } from '../../account/types';
import type { Advertisement, AdvertisementItem, WalkScore } from '../../advertisement/types';
import type { AgencyItem } from '../../agency/types';
import type { AgentItem, Review } from '../../agent/types';
import type { Invoice, Package, Transaction } from '../../payment/types';
import type { GeoPoint } from '../../reference/places/geo';
import { isPointOnEarth } from '../../reference/places/geometry';
import type { Region } from '../../reference/places/region';
import type { AgentRequest, BuyerRequestRecord, MatchedAdvertisement } from '../../request/types';
import type { Page } from '../types';

/** Returns the usable part of an answer, or null when there is none. */
export type Reader = (answer: unknown) => object | null;

type Field<Rec> = (keyof Rec & string) | `${keyof Rec & string}.${string}`;
type Fields = Record<string, unknown> | null | undefined;

const valueAt = (record: unknown, path: string) =>
  path.split('.').reduce((inner, key) => (inner as Fields)?.[key], record);

/** Reads a record that has a value in each of these fields. */
export const recordWith =
  <Rec>(...fields: Field<Rec>[]): Reader =>
  (answer) =>
    fields.every((field) => valueAt(answer, field) != null) ? (answer as object) : null;

/** Reads the answer to a change. Fields that it leaves out are taken from what was sent. */
export const withSent =
  (sent: object): Reader =>
  (answer) => ({ ...sent, ...(answer as object) });

/** Leaves out unreadable rows. If all rows are unreadable, the answer is too: the list must not look empty. */
export const listOfRows =
  (readRow: Reader): Reader =>
  (answer) => {
    if (!Array.isArray(answer)) return null;
    const rows = answer.flatMap((row) => readRow(row) ?? []);
    return rows.length || !answer.length ? rows : null;
  };

/** Reads a record whose parts have readers of their own. */
export const recordOf =
  (parts: Record<string, Reader>): Reader =>
  (answer) => {
    const read = Object.entries(parts).map(([key, readPart]) => [key, readPart(valueAt(answer, key))]);
    return read.every(([, part]) => part) ? { ...(answer as object), ...Object.fromEntries(read) } : null;
  };

/** For a list under `data` that isn't loaded page by page. */
export const dataOf = (readRow: Reader) => recordOf({ data: listOfRows(readRow) });

const readPaging = recordWith<Page<unknown>>('current_page', 'total');

export const pageOf =
  (readRow: Reader): Reader =>
  (answer) =>
    readPaging(answer) && dataOf(readRow)(answer);

// They require only fields that the server always sends and the screens need, so that no good answer is rejected.

export const readAnyRecord = recordWith<{ id: number }>('id');
export const readUser = recordWith<User>('id', 'first_name');
export const readAlert = recordWith<Alert>('type', 'created_at');

/** Removes a location whose coordinates are invalid, since the maps fail on them. */
const readPlaced: Reader = (record) => {
  const { location } = record as { location?: GeoPoint | null };
  return !location || isPointOnEarth(location) ? (record as object) : { ...(record as object), location: null };
};
const readPlacedEstate = recordOf({ estate: readPlaced });

const home = ['id', 'advertisement_type.title', 'estate.estate_type.title'] as const;
const homeWith =
  <Home extends AdvertisementItem>(...fields: Field<Home>[]): Reader =>
  (answer) =>
    recordWith<Home>(...home, ...fields)(answer) && readPlacedEstate(answer);
export const readHomeItem = homeWith();
export const readHome = homeWith<Advertisement>('estate.id');
export const readMatchedHome = homeWith<MatchedAdvertisement>('pivot');
export const readWalkScore = recordWith<WalkScore>('bounds_polygon.coordinates');

const isBanner = (row: unknown) => valueAt(row, 'type') === 'banner';
const hasHomes = (page: unknown) => !(page as Page<unknown>).data.every(isBanner);
const readHomesAndBanners = pageOf((row) => (isBanner(row) ? (row as object) : readHomeItem(row)));

/** A page of a search. It is unreadable when all of its homes are, even if its banners are fine. */
export const readFoundHomes: Reader = (answer) => {
  const page = readHomesAndBanners(answer);
  return page && hasHomes(page) === hasHomes(answer) ? page : null;
};

const request = ['id', 'type', 'estate_types'] as const;
export const readRequest = recordWith<BuyerRequestRecord>(...request);
export const readRequestWithStatistics = recordWith<BuyerRequestRecord>(...request, 'statistics');
export const readAgentRequest = recordWith<AgentRequest>(...request, 'pivot');

export const readAgent = recordWith<AgentItem>('id', 'user.first_name');
export const readReview = recordWith<Review>('id', 'user', 'provided_service.title');
export const readAgency: Reader = (answer) => recordWith<AgencyItem>('id', 'name')(answer) && readPlaced(answer);

const regionWith =
  (...fields: Field<Region>[]): Reader =>
  (answer) =>
    isPointOnEarth(valueAt(answer, 'center_point') as Region['center_point'])
      ? recordWith<Region>('id', 'name', ...fields)(answer)
      : null;
export const readRegion = regionWith();
export const readOutlinedRegion = regionWith('bounds_polygon.coordinates');

export const readPackage = recordWith<Package>('id', 'title', 'duration', 'price');
export const readInvoice = recordWith<Invoice>('id', 'status', 'total_price', 'payable_price');
export const readTransaction = recordWith<Transaction>('id', 'status', 'amount');
