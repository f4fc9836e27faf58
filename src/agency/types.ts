import type { AdvertisementItem } from '../advertisement/types';
import type { AgentItem, Cooperation, Listed, PhoneNumber } from '../agent/types';
import type { GeoPoint } from '../reference/places/geo';
import type { Region } from '../reference/places/region';
import type { Day, Str } from '../reference/values';

export interface AgencyItem extends Listed {
  name: string;
  address: Str;
  location: GeoPoint | null;
  logo_path: Str;
  is_active: boolean;
  overall_rate: number;
  number_of_agents: number;
  manager: AgentItem | null;
  pivot?: { agent_id: number }; // in the agencies of OwnAgent
}

export interface Agency extends AgencyItem {
  regions: Region[];
  phone_numbers: PhoneNumber[];
  description: Str;
  established_at: Day | null;
  website: Str; // without a scheme
  cover_photo_path: Str;
  license_path: Str; // like the next one, only for its manager
  affiliate_card_path: Str;
  agents: AgentItem[];
  advertisements: AdvertisementItem[]; // the first few
  cooperation: Cooperation; // with the caller's own agent
}

/** The agency that was fetched last. It takes the place of the record while that is missing. */
export interface WantedAgency {
  id: number;
  isComing: boolean;
}
