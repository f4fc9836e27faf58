import type { Advertisement } from '../advertisement/types';
import { PropertyCatalogue } from '../reference/estates/properties';

type Changes = Partial<Omit<Advertisement, 'estate'>> & { estate?: Partial<Advertisement['estate']> };

/** A home with only a type, to which each test adds the fields that it needs. */
export function home(type: string, { estate, ...changes }: Changes = {}): Advertisement {
  return {
    id: 12345,
    status: 'LIVE',
    advertisement_type: { id: 1, title: type },
    sale: null,
    rent: null,
    presale: null,
    estate: {
      id: 1,
      estate_type: { id: 1, title: 'apartment' },
      applications: [],
      region: null,
      location: null,
      area: 120,
      files: [],
      properties: [],
      residential: null,
      ...estate,
    },
    owner: null,
    agents: [],
    created_at: '2018-01-01 00:00:00',
    laddered_at: null,
    ...changes,
  } as Advertisement;
}

/** A feature of the catalogue as an estate has it. */
export function feature(title: string, pivot: Partial<Advertisement['estate']['properties'][number]['pivot']> = {}) {
  const { id, category, data_type } = PropertyCatalogue.find((row) => row.title === title)!;
  return { id, title, category, data_type, pivot: { number: null, access: null, ...pivot } };
}
