import type { DateTime, Num, Rial, Tier } from '../reference/values';

/** What can be upgraded. An invoice has the server's own names for the same four. */
export type Subject = 'advertisement' | 'agent' | 'agency' | 'request';

export interface Package {
  id: number;
  title: Tier;
  duration: number; // days
  price: Rial; // for the whole duration, before discounts; 0 is free
  long_term_discount_percent: number; // 0: the base period of its tier
  priority_weight: number;
  has_email_notifications: boolean;
  has_sms_notifications: boolean;
  number_of_pictures: number;
  number_of_agents: number;
  number_of_laddered: number;
  is_visible_in_ar: boolean; // advertisements
  number_of_regions: number;
  discount_on_advertisement: number; // agents; percent
  discount: number; // agencies; percent
  has_full_request_to_matched: boolean; // requests
}

export interface Invoice {
  id: number;
  upgradeable_type: 'advertisement' | 'agents' | 'agencies' | 'requests';
  upgradeable_id: number;
  invoiceable: Package | null;
  status: 'init' | 'activated' | 'canceled';
  created_at: DateTime;
  total_price: Rial;
  long_term_discount: Rial;
  agent_package_discount: Rial;
  agency_package_discount: Rial;
  gift_discount: Rial;
  discount: { code: string } | null; // 0 and null without a code
  payable_price: Rial; // after discounts and balance, with tax
  use_balance: boolean;
}

export interface Transaction {
  id: number;
  status: 'init' | 'success' | 'fail';
  amount: Rial;
  created_at: DateTime;
  is_positive: 0 | 1; // 1: paid through the gateway; 0: taken from the balance
  trace_number: Num;
}
