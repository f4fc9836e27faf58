import type { AlertSubjects, User } from '../src/account/types';
import type { Advertisement } from '../src/advertisement/types';
import type { Agency } from '../src/agency/types';
import type { OwnAgent, Review } from '../src/agent/types';
import type { Invoice, Transaction } from '../src/payment/types';
import type { GeoPoint } from '../src/reference/places/geo';
import type { DateTime, Str } from '../src/reference/values';
import type { BuyerRequestRecord, BuyerStatus, MatchType } from '../src/request/types';
import { toDateTime } from './dates';
import type { MarketplaceSettings } from './settings';

/*
 * What the server remembers. Records are kept in the form in which they are sent, without the fields that
 * depend on the caller or follow from other records: the views put those in.
 */

export type Account = Omit<User, 'has_password' | 'has_alerts' | 'has_request' | 'is_agent' | 'agent'> & {
  phone_number: string;
  password: Str; // hashed
  is_confirmed: boolean; // false: signed up, code not yet typed
  alerts_read: number; // how many were fetched
};

export interface StoredAlert {
  account_id: number;
  type: keyof AlertSubjects;
  created_at: DateTime;
  advertisement_id?: number;
  agent_id?: number;
  agency_id?: number;
  user_id?: number;
  admin_message?: string;
}

/** Both sides have to accept before it holds. */
interface AdvertisementCooperation {
  agent_id: number;
  is_accepted_by_agent: boolean;
  is_accepted_by_owner: boolean;
}

interface AgencyCooperation {
  agent_id: number;
  agency_id: number;
  is_accepted_by_agent: boolean;
  is_accepted_by_agency: boolean;
}

export type StoredAdvertisement = Omit<
  Advertisement,
  'is_liked' | 'is_seen' | 'liked_count' | 'owner' | 'agents' | 'statistics' | 'matched_request_count'
> & {
  owner_id: number;
  shows_owner: boolean;
  cooperations: AdvertisementCooperation[];
  liked_by: Set<number>;
  seen_by: Set<number>;
  earlier_likes: number; // of visitors who are not among the accounts
  public_location: GeoPoint | null; // what others than the owner may know
  visits: { visited_today: number; visited_this_week: number; searched_count: number };
};

export type StoredAgent = Pick<
  OwnAgent,
  | 'id'
  | 'package_title'
  | 'is_verified'
  | 'created_at'
  | 'is_union_member'
  | 'is_visible'
  | 'number_of_deleted_reviews'
  | 'start_work_date'
  | 'biography'
  | 'regions'
  | 'phone_numbers'
  | 'languages'
  | 'expertise_advertisement_types'
  | 'expertise_applications'
  | 'request_receive_type'
  | 'number_of_regions'
  | 'id_card_path'
  | 'agent_license_card_path'
> & { account_id: number; suggested_by: Set<number>; earlier_suggestions: number };

export type StoredAgency = Pick<
  Agency,
  | 'id'
  | 'package_title'
  | 'is_verified'
  | 'created_at'
  | 'name'
  | 'address'
  | 'location'
  | 'logo_path'
  | 'is_active'
  | 'regions'
  | 'phone_numbers'
  | 'description'
  | 'established_at'
  | 'website'
  | 'cover_photo_path'
  | 'license_path'
  | 'affiliate_card_path'
> & { manager_id: number | null; suggested_by: Set<number>; earlier_suggestions: number };

export type StoredReview = Omit<Review, 'user'> & { account_id: number };

export interface Match {
  advertisement_id: number;
  type: MatchType;
  status: BuyerStatus | null;
  is_card_viewed: 0 | 1;
  is_profile_viewed: 0 | 1;
}

export type StoredRequest = Omit<
  BuyerRequestRecord,
  | 'number_of_matched_advertisements'
  | 'number_of_new_matched_advertisements'
  | 'visited_agents'
  | 'visited_agents_count'
  | 'user'
  | 'statistics'
> & {
  account_id: number;
  matches: Match[];
  found: Map<number, Match>; // all homes that have ever matched, by id
  opened_by: Map<number, 'liked' | 'disliked' | null>; // agents and what they said
};

export type StoredInvoice = Invoice & { account_id: number; balance_used: number };
export type StoredTransaction = Transaction & { account_id: number; invoice_id: number | null };

export interface Upload {
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
}

/** What a code is for; it opens nothing else. */
export type CodePurpose = 'sign-up' | 'login' | 'new password' | 'new e-mail' | 'new phone number';

export interface Code {
  purpose: CodePurpose;
  code: string;
  account_id: number;
  sent_to: string;
  expires_at: number;
  wrong_tries: number;
}

export interface Surroundings {
  settings: MarketplaceSettings;
  now: () => Date;
  print: (line: string) => void; // the console, where codes appear
  approval_delay: number; // milliseconds until staff has looked at something new
}

export class State {
  readonly accounts = new Map<number, Account>();
  readonly tokens = new Map<string, number>();
  readonly alerts: StoredAlert[] = [];
  readonly codes: Code[] = [];
  readonly advertisements = new Map<number, StoredAdvertisement>();
  readonly agents = new Map<number, StoredAgent>();
  readonly agencies = new Map<number, StoredAgency>();
  readonly agencyCooperations: AgencyCooperation[] = [];
  readonly reviews = new Map<number, StoredReview>();
  readonly requests = new Map<number, StoredRequest>();
  readonly invoices = new Map<number, StoredInvoice>();
  readonly transactions = new Map<number, StoredTransaction>();
  readonly uploads = new Map<string, Upload>();
  private lastId = 1_000_000;

  constructor(readonly surroundings: Surroundings) {}

  get now() {
    return this.surroundings.now();
  }

  get timestamp(): DateTime {
    return toDateTime(this.now);
  }

  /** Ids of new records lie above those of the data that the server starts with. */
  newId() {
    this.lastId += 1;
    return this.lastId;
  }

  alert(alert: Omit<StoredAlert, 'created_at'>) {
    this.alerts.push({ ...alert, created_at: this.timestamp });
  }

  /** Staff approves what is new after a short while, unless it has gone by then. */
  approveLater(approve: () => void) {
    const timer = setTimeout(approve, this.surroundings.approval_delay);
    timer.unref?.(); // it keeps no process alive; browser-like surroundings have no such thing
  }
}
