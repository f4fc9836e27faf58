import { type Call, notFound, pathId, user } from '../http';
import type { StoredAdvertisement } from '../state';
import { isOwn } from './view';

/** The advertisement that the path names, when the caller may see it. */
export function namedAdvertisement(call: Call): StoredAdvertisement {
  const advertisement = call.get('state').advertisements.get(pathId(call));
  if (advertisement && (advertisement.status === 'LIVE' || isOwn(advertisement, call.get('caller')))) {
    return advertisement;
  }
  throw notFound('این آگهی پیدا نشد یا دیگر منتشر نمی شود.');
}

/** The same for what only its owner may do. */
export function ownAdvertisement(call: Call): StoredAdvertisement {
  const advertisement = call.get('state').advertisements.get(pathId(call));
  if (advertisement && isOwn(advertisement, user(call))) return advertisement;
  throw notFound('این آگهی در میان آگهی های شما پیدا نشد.');
}
