import type { GeoPoint } from '../reference/places/geo';
import type { Str } from '../reference/values';
import type { Parts } from './record/parts';

/** The chosen features by their titles. An empty record says only that the feature is there. */
export type EstatePropertiesMap = Record<string, { number?: number; access?: Str }>;

type Pruned<Name extends keyof Parts> = { [Part in Name]?: Partial<Parts[Part]> };

/**
 * The body of the create and update requests. The estate, its parts and the price record hold only the keys that
 * this kind of advertisement and estate has.
 */
export type AdvertisementPayload = Omit<Parts['advertisement'], 'status'> &
  Pruned<'sale' | 'rent' | 'presale'> & {
    status?: string;
    estate: Partial<Omit<Parts['estate'], 'application_ids' | 'location'>> &
      Pruned<'residential' | 'factory' | 'garden' | 'commercial'> & {
        application_ids: number[];
        location?: GeoPoint;
        properties: EstatePropertiesMap;
      };
  };
