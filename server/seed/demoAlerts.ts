/*
 * Gives the manager a list of alerts and the buyer a single one, each pointing by id at seeded
 * records. It builds on earlier steps: the manager needs an agent and an advertisement, agency 4
 * must exist, and agency 1 needs a cooperation that it has not accepted. The lookups end in !, so
 * without these the seeding stops with an error.
 */
import { agentOf } from '../agents/item';
import { Chance } from '../chance';
import { after, minutes, toDateTime } from '../dates';
import type { Account, State, StoredAlert } from '../state';
import { cooperate } from './agencies';
import { addReviews } from './agents';

/** Messages of every kind, over several days. */
export function addAllAlerts(state: State, manager: Account, buyer: Account) {
  const own = agentOf(state, manager)!;
  const agent_id = 2;
  // An agent who still waits for an answer from agency 1. addDemoAgencies makes such rows by
  // passing by_agency: false.
  const applicant = state.agencyCooperations.find((row) => row.agency_id === 1 && !row.is_accepted_by_agency)!;
  const advertisement_id = [...state.advertisements.values()].find(({ owner_id }) => owner_id === manager.id)!.id;
  const others = 1001; // an advertisement of somebody else
  const admin_message = 'لطفا اطلاعات خواسته شده را کامل کنید و دوباره ارسال کنید.';
  const alerts: Omit<StoredAlert, 'account_id' | 'created_at'>[] = [
    { type: 'ADVERTISEMENT_CALL_REQUEST', user_id: buyer.id, advertisement_id },
    { type: 'AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENT', agent_id: applicant.agent_id },
    { type: 'ADVERTISEMENT_COOPERATION_REQUEST_BY_AGENT', agent_id, advertisement_id },
    { type: 'ADVERTISEMENT_COOPERATION_REQUEST_BY_OWNER', advertisement_id: others },
    { type: 'NEW_AGENT_REVIEW', user_id: buyer.id },
    { type: 'AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENCY', agency_id: 4 },
    { type: 'ADVERTISEMENT_APPROVED', advertisement_id },
    { type: 'ADVERTISEMENT_DISAPPROVED', advertisement_id, admin_message },
    { type: 'AGENCY_APPROVED', agency_id: 1 },
    { type: 'AGENCY_DISAPPROVED', agency_id: 1, admin_message },
    { type: 'AGENT_APPROVED', agent_id: own.id },
    { type: 'AGENT_DISAPPROVED', agent_id: own.id, admin_message },
    { type: 'AGENT_REVIEW_APPROVED', agent_id },
    { type: 'AGENT_REVIEW_DISAPPROVED', agent_id, admin_message },
  ];
  // The invitation and the review that two of the alerts open.
  cooperate(state, state.agencies.get(4)!, own, { by_agent: false, by_agency: true });
  // A Chance with its own seed gives the same review at each start without taking draws from the
  // sequence that the rest of the data comes from.
  addReviews(state, own, 1, [buyer], new Chance('a new review'));
  for (const [index, alert] of alerts.entries()) {
    // The list runs from new to old in steps of eight hours: the first alert is 25 minutes old,
    // the second 8 hours and 25 minutes, the last of the 14 a little over four days.
    const created_at = toDateTime(after(state.now, -minutes(25 + index * 8 * 60)));
    state.alerts.push({ account_id: manager.id, created_at, ...alert });
  }
  state.alerts.push({
    account_id: buyer.id,
    created_at: toDateTime(after(state.now, -minutes(90))),
    type: 'AGENT_REVIEW_APPROVED',
    agent_id,
  });
}
