import type { OwnAgent } from '../../agent/types';
import type { FormPicture } from '../../kit/pictureChoice/formPicture';
import type { MapPoint } from '../../reference/places/geo';
import type { Num, Str } from '../../reference/values';
import type { Agency } from '../types';

export type AgencyPicture = FormPicture;

export type PictureField = 'logo' | 'cover_photo' | 'license' | 'affiliate_card';

/** The content of the form. An empty field is null. */
export interface AgencyPayload extends Record<PictureField, AgencyPicture | null> {
  id: Num;
  name: Str;
  location: MapPoint | null;
  address: Str;
  phone_number: Str;
  phone_number_type: string;
  /** A Jalali year. */
  established_at: Str;
  website: Str;
  description: Str;
  /** Whether the manager is shown in the lists of agents. */
  is_active: boolean;
}

/** A new agency as the server answers it: with the manager's own agent record, which others don't get. */
export type CreatedAgency = Agency & { manager: OwnAgent };

/** What the server holds of the agency in the form. */
export interface StoredAgency {
  /** Their paths in the form. For a picture that was just uploaded, that is the path on the device. */
  pictures: Partial<Record<PictureField, Str>>;
  /** Set while a registration is unfinished: the agency exists, but an upload has failed. */
  created?: CreatedAgency;
  /** Set when a registration got no answer: if the user's record then has an agency, it is this one. */
  mayExist?: boolean;
}
