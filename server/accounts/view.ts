/*
 * Builds what an account gets to see of itself: its own profile and its list of alerts. Both start
 * from alertsOf, which picks the account's alerts out of all that are stored. The profile only
 * compares their number with alerts_read, while showAlerts passes each one to subject, which looks
 * up what the alert is about and answers null when that cannot be found.
 */
import type { Alert, User } from '../../src/account/types';
import { agencyItem } from '../agencies/item';
import { agentItem, agentOf } from '../agents/item';
import { ownAgent } from '../agents/view';
import type { Account, State, StoredAlert } from '../state';
import { contact, person } from './people';

export const alertsOf = (state: State, account: Account) =>
  state.alerts.filter((alert) => alert.account_id === account.id);

/**
 * has_alerts compares two counts: with five alerts and alerts_read at 3 it is true, and at 5 it is
 * false. The count includes alerts that showAlerts would drop.
 */
export function user(state: State, account: Account): User {
  const agent = agentOf(state, account);
  return {
    ...contact(account),
    email: account.email,
    gender: account.gender,
    date_of_birth: account.date_of_birth,
    balance: account.balance,
    has_password: account.password !== null,
    has_alerts: alertsOf(state, account).length > account.alerts_read,
    has_request: [...state.requests.values()].some((request) => request.account_id === account.id),
    is_agent: agent !== null,
    agent: agent && ownAgent(state, agent, account),
  };
}

function subject(state: State, alert: StoredAlert, caller: Account): Alert['alertable'] | null {
  // An alert fills in only the ids that its type needs. The others are looked up as 0, and each
  // case below looks just at the records it uses.
  const agent = state.agents.get(alert.agent_id ?? 0);
  const agency = state.agencies.get(alert.agency_id ?? 0);
  const author = state.accounts.get(alert.user_id ?? 0);
  const advertisement = state.advertisements.get(alert.advertisement_id ?? 0);
  const admin_message = alert.admin_message ?? null;
  const advertisement_id = alert.advertisement_id ?? 0;
  switch (alert.type) {
    case 'ADVERTISEMENT_COOPERATION_REQUEST_BY_OWNER':
      // A failed lookup gives undefined here, and the ?? turns it into the null that showAlerts
      // filters on.
      return (
        (advertisement && {
          advertisement: { id: advertisement.id, owner: person(state.accounts.get(advertisement.owner_id)!) },
        }) ??
        null
      );
    case 'ADVERTISEMENT_COOPERATION_REQUEST_BY_AGENT':
      return agent ? { agent: agentItem(state, agent, caller), advertisement_id } : null;
    case 'AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENT':
    case 'AGENT_REVIEW_APPROVED':
      return agent ? { agent: agentItem(state, agent, caller) } : null;
    case 'AGENT_REVIEW_DISAPPROVED':
      return agent ? { agent: agentItem(state, agent, caller), admin_message } : null;
    case 'AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENCY':
      return agency ? { agency: agencyItem(state, agency, caller) } : null;
    case 'ADVERTISEMENT_APPROVED':
      return { id: advertisement_id };
    case 'ADVERTISEMENT_DISAPPROVED':
      return { id: advertisement_id, admin_message };
    case 'AGENCY_APPROVED':
      return agency ? { id: agency.id } : null;
    case 'AGENCY_DISAPPROVED':
      return agency ? { id: agency.id, admin_message } : null;
    // For these two types the agent item is itself the result, not wrapped under an agent key as
    // above.
    case 'AGENT_APPROVED':
      return agent ? agentItem(state, agent, caller) : null;
    case 'AGENT_DISAPPROVED':
      return agent ? { ...agentItem(state, agent, caller), admin_message } : null;
    case 'NEW_AGENT_REVIEW':
      return author ? { user: person(author) } : null;
    case 'ADVERTISEMENT_CALL_REQUEST':
      return author ? { user: contact(author), advertisement_id } : null;
  }
}

/** Alerts about things that have gone are left out. */
export function showAlerts(state: State, account: Account): Alert[] {
  // The sort works on the new array, so state.alerts keeps its order. Dates are compared as text,
  // newest first, which needs a format whose text order is also its time order.
  return alertsOf(state, account)
    .map((alert) => ({ type: alert.type, created_at: alert.created_at, alertable: subject(state, alert, account) }))
    .filter((alert): alert is Alert => alert.alertable !== null)
    .sort((a, b) => b.created_at.localeCompare(a.created_at));
}
