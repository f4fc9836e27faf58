/*
 * Serves the reviews that accounts write about an agent. A new or changed review passes through
 * `formValues` and then `publishLater`, so it starts out hidden and gets its day of publication
 * once the approval callback runs. Until then these routes show it to its writer alone, while the
 * list holds published reviews only. Records are kept in `state.reviews` and edited in place,
 * which the approval callback relies on.
 */
import { Hono } from 'hono';
import { toDay } from '../dates';
import { type Call, type Env, forbidden, invalid, notFound, pathId, user } from '../http';
import { type Body, body, number, text } from '../input/values';
import { page } from '../lists/paging';
import type { State, StoredReview } from '../state';
import { namedAgent } from './find';
import { agentOf, reviewsOf } from './item';
import { serviceOf } from './tables';
import { newestFirst, review } from './view';

const rates = [
  'rate_of_responsiveness',
  'rate_of_region_cognition',
  'rate_of_negotiation_skill',
  'rate_of_law_knowledge',
] as const;

function formValues(values: Body) {
  const provided_service = serviceOf(number(values.provided_service_id));
  if (!provided_service) throw invalid({ provided_service_id: 'لطفا نوع خدمات دریافت شده را انتخاب کنید.' });
  // All four rates are required. Zero and fractions are accepted; a missing or unreadable rate is
  // null and is refused under the name of its own field.
  const given = rates.map((field) => {
    const rate = number(values[field]);
    if (rate === null || rate < 0 || rate > 5) throw invalid({ [field]: 'لطفا به همه موارد امتیاز دهید.' });
    return [field, rate] as const;
  });
  // The overall rate is the plain mean: rates of 5, 4, 3 and 4 add up to 16 and give 16 / 4 = 4.
  return {
    provided_service,
    ...(Object.fromEntries(given) as Record<(typeof rates)[number], number>),
    overall_rate: given.reduce((sum, [, rate]) => sum + rate, 0) / rates.length,
    description: text(values.description),
  };
}

/** Staff reads every review before it is shown. */
function publishLater(state: State, written: StoredReview) {
  // An edit comes through here too, so a review that was already public disappears again until it
  // is approved.
  written.published_at = null;
  state.approveLater(() => {
    // The review may have been deleted while it waited. Comparing the object itself, not just the
    // id, means nothing is published and nobody is alerted for a record that is no longer the
    // stored one.
    if (state.reviews.get(written.id) !== written) return;
    written.published_at = toDay(state.now);
    const agent = state.agents.get(written.agent_id)!;
    state.alert({ account_id: written.account_id, type: 'AGENT_REVIEW_APPROVED', agent_id: agent.id });
    state.alert({ account_id: agent.account_id, type: 'NEW_AGENT_REVIEW', user_id: written.account_id });
  });
}

function namedReview(call: Call): StoredReview {
  const found = call.get('state').reviews.get(pathId(call, 'review'));
  // For an unknown id `found?.published_at` is undefined, which differs from null, so the right
  // side is never evaluated on a missing record. The `!found` test below then refuses it.
  const isSeen = found?.published_at !== null || found.account_id === call.get('caller')?.id;
  // A wrong id, a review of another agent and a hidden review all get the same answer, so a caller
  // can't tell that an unpublished review exists.
  if (!found || found.agent_id !== namedAgent(call).id || !isSeen) throw notFound('این نظر پیدا نشد.');
  return found;
}

const path = '/api/user/agent/:id{[0-9]+}/review';

export const reviewRoutes = new Hono<Env>();

reviewRoutes.get(path, (call) => {
  const state = call.get('state');
  const published = reviewsOf(state, namedAgent(call).id).filter((entry) => entry.published_at !== null);
  return call.json(page(call, newestFirst(published), (entry) => review(state, entry)));
});

reviewRoutes.post(path, async (call) => {
  const state = call.get('state');
  const account = user(call);
  const agent = namedAgent(call);
  if (agentOf(state, account)) throw forbidden('مشاوران نمی توانند برای یکدیگر نظر ثبت کنند.');
  if (reviewsOf(state, agent.id).some((entry) => entry.account_id === account.id)) {
    throw invalid({ agent_id: 'شما قبلا برای این مشاور نظر ثبت کرده اید.' });
  }
  const written: StoredReview = {
    id: state.newId(),
    agent_id: agent.id,
    account_id: account.id,
    published_at: null,
    ...formValues(await body(call)),
  };
  state.reviews.set(written.id, written);
  publishLater(state, written);
  return call.json(review(state, written));
});

reviewRoutes.get(`${path}/:review{[0-9]+}`, (call) => call.json(review(call.get('state'), namedReview(call))));

reviewRoutes.put(`${path}/:review{[0-9]+}`, async (call) => {
  const account = user(call);
  const written = namedReview(call);
  if (written.account_id !== account.id) throw forbidden();
  // `formValues` throws before anything is assigned, so a refused form leaves the old review
  // whole. Assigning into the same object also keeps the identity check in `publishLater` true.
  Object.assign(written, formValues(await body(call)));
  publishLater(call.get('state'), written);
  return call.json(review(call.get('state'), written));
});

reviewRoutes.delete(`${path}/:review{[0-9]+}`, (call) => {
  const state = call.get('state');
  const account = user(call);
  const written = namedReview(call);
  const agent = namedAgent(call);
  const isAgent = agent.account_id === account.id;
  if (!isAgent && written.account_id !== account.id) throw forbidden();
  // Only removals by the reviewed agent are counted, and the profile shows that number; a writer
  // who withdraws a review leaves it unchanged.
  if (isAgent) agent.number_of_deleted_reviews += 1;
  state.reviews.delete(written.id);
  return call.json({});
});
