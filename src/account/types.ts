/*
 * Describes the people, alerts and forms of the account. `Person` grows into `Contact` and then
 * `User`, so a user fits wherever a person is expected.
 */
import type { AgencyItem } from '../agency/types';
import type { AgentItem, OwnAgent } from '../agent/types';
import type { DateTime, Day, Rial, Str } from '../reference/values';

export interface Person {
  id: number;
  first_name: string;
  surname: string;
  display_picture_path: Str;
}

export interface Contact extends Person {
  phone_number: Str;
}

export interface User extends Contact {
  email: Str;
  gender: 'MALE' | 'FEMALE' | null;
  date_of_birth: Day | null;
  has_password: boolean;
  has_alerts: boolean;
  has_request: boolean;
  is_agent: boolean;
  balance: Rial;
  agent: OwnAgent | null;
}

/**
 * Joined with `&` to the subjects of the disapproved alerts, so the message lies beside their own
 * fields and not in an object of its own.
 */
export type Note = { admin_message: Str };

/** What `alertable` holds, by the type of the alert. */
export interface AlertSubjects {
  ADVERTISEMENT_COOPERATION_REQUEST_BY_OWNER: { advertisement: { id: number; owner: Person } };
  ADVERTISEMENT_COOPERATION_REQUEST_BY_AGENT: { agent: AgentItem; advertisement_id: number };
  AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENT: { agent: AgentItem };
  AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENCY: { agency: AgencyItem };
  ADVERTISEMENT_APPROVED: { id: number };
  ADVERTISEMENT_DISAPPROVED: { id: number } & Note;
  AGENCY_APPROVED: { id: number };
  AGENCY_DISAPPROVED: { id: number } & Note;
  AGENT_APPROVED: AgentItem;
  AGENT_DISAPPROVED: AgentItem & Note;
  AGENT_REVIEW_APPROVED: { agent: AgentItem };
  AGENT_REVIEW_DISAPPROVED: { agent: AgentItem } & Note;
  NEW_AGENT_REVIEW: { user: Person }; // its author
  ADVERTISEMENT_CALL_REQUEST: { user: Contact; advertisement_id: number }; // who wants to be called
}

/**
 * Makes one object type per key of `AlertSubjects` and joins them in a union. A check of `type`
 * therefore narrows `alertable`: after `type === 'AGENT_REVIEW_APPROVED'`, `alertable.agent` is
 * known to exist. A new kind of alert only needs a new key above.
 */
export type Alert = {
  [T in keyof AlertSubjects]: { type: T; created_at: DateTime; alertable: AlertSubjects[T] };
}[keyof AlertSubjects];

/** `fetched_at` is the device's time, "YYYY-MM-DD HH:mm:ss": comparing two of them as texts orders them. */
export type SignedInUser = User & { fetched_at: string };

/**
 * Sent to the server as the request's body just as it is, so these keys are also the names of the
 * fields there.
 */
export interface SignUpForm {
  first_name: string;
  surname: string;
  phone_number: string;
}

export interface NewEmail {
  new_email: string;
  navigation_key?: string;
}
export interface NewPhoneNumber {
  new_phone_number: string;
  navigation_key?: string;
}
