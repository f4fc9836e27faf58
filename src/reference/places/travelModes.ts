/*
 * Lists the ways to travel as catalogue entries whose ids are words; the id also serves as title
 * and key, and its lower-case form gives the English label.
 */
import { asEnglish, type CatalogueEntry } from '../catalogue';

export type TravelMode = 'WALK' | 'DRIVE_NO_TRAFFIC' | 'DRIVE_WITH_TRAFFIC' | 'PUBLIC_TRANSPORT';

const mode = (id: TravelMode, fa: string): CatalogueEntry<TravelMode> => ({
  id,
  title: id,
  dictionary: { key: id, en: asEnglish(id.toLowerCase()), fa },
});

export const TravelModeCatalogue = [
  mode('WALK', 'پیاده'),
  mode('DRIVE_NO_TRAFFIC', 'ماشین'),
  mode('DRIVE_WITH_TRAFFIC', 'با ترافیک'),
  mode('PUBLIC_TRANSPORT', 'اتوبوس/مترو'),
];
