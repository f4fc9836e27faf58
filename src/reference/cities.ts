/*
 * Lists some cities as regions, with their names, province and centre. `city` fills in the values
 * that are the same for all of them.
 */
import type { Region } from './region';

/**
 * Longitude comes first, as in GeoJSON: Qom gets the coordinates [50.8764, 34.6401]. Swapped
 * numbers would still compile.
 */
const city = (
  id: number,
  province: number,
  name: string,
  en_name: string,
  longitude: number,
  latitude: number,
): Region => ({
  id,
  parent_id: province,
  name,
  en_name,
  type: 'CITY',
  center_point: { type: 'Point', coordinates: [longitude, latitude] },
  official_traffic_area: 'FREE_ZONE',
  has_children: 1,
});

export const cities = [
  city(191, 7, 'قم', 'Qom', 50.8764, 34.6401),
  city(297, 24, 'کرج', 'Karaj', 50.976673, 35.837735),
  city(304, 19, 'تبریز', 'Tabriz', 46.2738013, 38.096239),
  city(341, 12, 'شیراز', 'Shiraz', 52.532674, 29.6130192),
  city(369, 14, 'رشت', 'Rasht', 49.5903415, 37.282213),
  city(395, 28, 'اهواز', 'Ahvaz', 48.6822509, 31.3247276),
  city(457, 9, 'مشهد', 'Mashhad', 59.6048042, 36.298192),
  city(460, 23, 'تهران', 'Tehran', 51.3889736, 35.6891975),
  city(461, 4, 'اصفهان', 'Isfahan', 51.6651161, 32.6705341),
];
