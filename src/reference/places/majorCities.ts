/*
 * Builds two lists of large cities from the region table, which supplies the Persian name and the
 * coordinates, so a row here needs little more than the region's id.
 */
import { cities } from './cities';

export type CityPicture = 'tehran_karaj' | 'mashhad' | 'tabriz' | 'esfahan' | 'rasht' | 'shiraz' | 'ahwaz';

/**
 * The id must exist in cities, or loading fails at the destructuring. English name and image
 * default to city; ghom is no CityPicture, so its row has to name another image.
 */
function majorCity(id: number, city: CityPicture | 'ghom', en: string = city, image = city as CityPicture) {
  const { name, center_point } = cities.find((region) => region.id === id)!;
  return { id, city, image, dictionary: { en, fa: name }, coordinates: center_point.coordinates };
}

export type MajorCity = ReturnType<typeof majorCity>;

export const MajorCityCatalogue = [
  majorCity(460, 'tehran_karaj', 'tehran'),
  majorCity(457, 'mashhad'),
  majorCity(304, 'tabriz'),
  majorCity(461, 'esfahan'),
  majorCity(369, 'rasht'),
  majorCity(341, 'shiraz'),
  majorCity(297, 'tehran_karaj', 'karaj'),
  majorCity(395, 'ahwaz'),
];

// The grid above the search for a city or neighbourhood.
export const cityShortcuts = [
  majorCity(457, 'mashhad'),
  majorCity(460, 'tehran_karaj', 'tehran'),
  majorCity(304, 'tabriz'),
  majorCity(461, 'esfahan'),
  majorCity(191, 'ghom', 'ghom', 'mashhad'),
  majorCity(341, 'shiraz'),
  majorCity(297, 'tehran_karaj', 'karaj'),
  majorCity(395, 'ahwaz'),
];
