import type { Contact, Person } from '../account/types';
import type { AgencyItem } from '../agency/types';
import type { Region } from '../reference/places/region';
import type { DateTime, Day, Num, Str, Tier, Titled } from '../reference/values';

export interface Listed {
  // agents and agencies
  id: number;
  package_title: Tier | null;
  is_verified: boolean;
  created_at: DateTime;
  number_of_reviews: number;
  number_of_suggestions: number;
  is_suggested: boolean; // by the caller
  number_of_sale_advertisements: number;
  number_of_rent_advertisements: number;
}

export interface AgentItem extends Listed {
  user: Person;
  is_union_member: boolean;
  is_visible: boolean; // in agent lists
  average_overall_rate: Num; // 0 to 5 with fractions, like all rates
}

export interface Agent extends AgentItem {
  user: Contact;
  average_rate_of_region_cognition: Num;
  average_rate_of_negotiation_skill: Num;
  average_rate_of_law_knowledge: Num;
  average_rate_of_responsiveness: Num;
  number_of_deleted_reviews: number; // deleted by the agent
  cooperation: Cooperation; // with the agency that the caller manages
  start_work_date: Day | null;
  biography: Str;
  regions: Region[];
  agencies: AgencyItem[];
  phone_numbers: PhoneNumber[];
  languages: { id: number; name: string; native_name: string }[]; // name in English: "Persian"
  expertise_advertisement_types: Titled[];
  expertise_applications: Titled[];
  reviews: Review[]; // the latest published ones
  my_reviews: Review[]; // the caller's, published or not
}

export interface OwnAgent extends Omit<Agent, 'user'> {
  manage_agencies: AgencyItem[];
  request_receive_type: 'REQUEST_RECEIVE_LIMITED' | 'REQUEST_RECEIVE_INSTANT' | null;
  number_of_regions: number; // service regions that the package allows
  id_card_path: Str;
  agent_license_card_path: Str;
}

export type Cooperation = { is_accepted_by_agent: boolean; is_accepted_by_agency: boolean } | null;

/** What one side can do about a cooperation: ask for it or accept it, or end it. */
export type CooperationAction = 'store' | 'delete';

export type PhoneNumber = { phone_number: string; type: string }; // the client sends the type "OTHER"

export interface Review {
  id: number;
  agent_id: number;
  user: Person; // its author
  provided_service: Titled; // 1 to 8
  rate_of_responsiveness: number;
  rate_of_region_cognition: number;
  rate_of_negotiation_skill: number;
  rate_of_law_knowledge: number;
  overall_rate: number;
  description: Str;
  published_at: Day | null; // null: waits for approval
}
