import type { Estate, PresaleTerms, RentTerms, SaleTerms } from '../advertisement/types';
import type { GeoPoint } from '../reference/geo';
import type { Bool, Day, Num, Str, Titled } from '../reference/values';

export interface AdvertisementPayload {
  advertisement_type_id: 1 | 2 | 3 | 4;
  status?: 'REVIEW' | 'DRAFT';
  is_location_visible: boolean;
  description: Str;
  is_empty: Bool;
  evacuation_date: Day | null;
  pet_ids: number[];
  id: Num;
  advertisement_type: string;
  max_number_of_pictures: number;
  allowed_pets?: Titled[]; // ignore these four
  sale?: Partial<SaleTerms>;
  rent?: Partial<RentTerms>;
  presale?: Partial<PresaleTerms>;
  estate: {
    estate_type_id: number;
    document_type_id?: Num;
    application_ids: number[];
    location: GeoPoint;
    properties: Record<string, { number?: number; access?: 'PRIVATE' | 'SHARED' }>; // by title; {}: just present
  } & Partial<
    Pick<
      Estate,
      | 'address'
      | 'area'
      | 'land_area'
      | 'land_ownership_area'
      | 'width'
      | 'height'
      | 'street_width'
      | 'number_of_owners'
      | 'building_age'
      | 'is_rebuilt'
      | 'residential'
      | 'commercial'
      | 'factory'
      | 'garden'
    >
  >;
} // every record holds only the keys that its kind of estate has
