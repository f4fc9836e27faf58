/*
 * Renders the cards of the app with fixed records and compares their visible text with the values
 * in those records. One table pairs a card with the texts it must contain, and a single test runs
 * through it with the clock held at a fixed moment. The tests after it cover what text alone can't
 * show: the length of the rating bars, the choice of an agent's picture and the rates chosen in
 * the review form. The expected dates, sums and prices follow from the records, so a changed
 * record needs changed texts.
 */
import { within } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { AlertCard } from '../account/messages/AlertCard';
import { cardOf } from '../account/messages/cards';
import type { Alert, Contact } from '../account/types';
import { AdvertisementCardComponent } from '../advertisement/card/AdvertisementCardComponent';
import { ExploreAdvertisementCard } from '../advertisement/card/ExploreAdvertisementCard';
import { SmallAdvertisementCard } from '../advertisement/card/SmallAdvertisementCard';
import { ManageAdvertisementSeenAverageComponent } from '../advertisement/manage/ManageAdvertisementSeenAverageComponent';
import { AgentCardComponent as AgencyAgentCard } from '../agency/lists/AgentCardComponent';
import type { AgencyItem } from '../agency/types';
import { AgentListCardComponent } from '../agent/card/AgentListCardComponent';
import { BodyComponent } from '../agent/reviews/BodyComponent';
import { RateInfoComponent } from '../agent/reviews/RateInfoComponent';
import { RatesComponent } from '../agent/reviews/RatesComponent';
import { criteria } from '../agent/reviews/tables';
import { AddUpdateReviewModalComponent } from '../agent/reviews/wizard/AddUpdateReviewModalComponent';
import type { Agent, Review } from '../agent/types';
import { ExploreAgencyCardComponent } from '../explore/agencies/ExploreAgencyCardComponent';
import { PurchaseHistory } from '../payment/history/PurchaseHistory';
import { TransactionCard } from '../payment/history/TransactionCard';
import { PackageCard } from '../payment/shelf/PackageCard';
import { shelves } from '../payment/shelf/shelves';
import type { Invoice, Package, Subject, Transaction } from '../payment/types';
import { BestAgentPicture } from '../request/card/BestAgentPicture';
import { RequestCardComponent as OwnRequestCard } from '../request/list/RequestCardComponent';
import { AdvertisementCard as MatchedCard } from '../request/matches/AdvertisementCard';
import { RequestCardComponent as AgentRequestCard } from '../request/matching/RequestCardComponent';
import type { AgentRequest, MatchedAdvertisement } from '../request/types';
import { home } from '../testing/homes';
import { openScreen, renderWithStore, textOf } from '../testing/screens';
import { createStore } from './store';

/** One record for each kind of card. All numbers are different, so that a test fails if two of them are swapped. */
const person = { id: 10, first_name: 'سارا', surname: 'رضایی', phone_number: '09120000011' } as Contact;

/**
 * The cards show the listings for sale and for rent as one sum, 16 + 400 = 416. The four rates are
 * multiples of 1.1, which gives the bars in the test of their lengths distinct, round percentages.
 */
const agent = {
  id: 12,
  user: person,
  package_title: 'Gold',
  is_union_member: true,
  is_verified: true,
  average_overall_rate: 4.3,
  average_rate_of_region_cognition: 1.1,
  average_rate_of_negotiation_skill: 2.2,
  average_rate_of_law_knowledge: 3.3,
  average_rate_of_responsiveness: 4.4,
  number_of_reviews: 13,
  number_of_deleted_reviews: 14,
  number_of_suggestions: 15,
  number_of_sale_advertisements: 16,
  number_of_rent_advertisements: 400,
  is_suggested: false,
} as Agent;

/**
 * The card of an agency is expected to show the rate 2.4, the 18 agents and the 20 suggestions.
 */
const agency = {
  id: 17,
  name: 'البرز',
  package_title: 'Pro',
  overall_rate: 2.4,
  number_of_agents: 18,
  number_of_reviews: 19,
  number_of_suggestions: 20,
  number_of_sale_advertisements: 21,
  number_of_rent_advertisements: 500,
  is_suggested: false,
  manager: null,
} as AgencyItem;

/**
 * The overall rate is the mean of the four others, (1 + 2 + 3 + 4) / 4 = 2.5, and equals none of
 * them, so it can't be mistaken for one. The day of publication is 1398/2/3 in the Persian
 * calendar.
 */
const review = {
  id: 22,
  agent_id: 23,
  user: person,
  provided_service: { id: 2, title: 'agent_provided_service_sale' },
  rate_of_region_cognition: 1,
  rate_of_negotiation_skill: 2,
  rate_of_law_knowledge: 3,
  rate_of_responsiveness: 4,
  overall_rate: 2.5,
  description: 'خوش قول',
  published_at: '2019-04-23',
} as Review;

/**
 * The two dates tell the cards apart. Created 22 days before the fixed clock, the home is "3 weeks
 * ago" in one list; published three days before it, it is "3 days ago" in the matches and
 * 1398/1/31 on a profile. The likes differ in the same way: 25 on the home itself, but 34 in the
 * statistics, which is the number that the owner's page must show.
 */
const flat = home('sale', {
  id: 24,
  package_title: 'Gold',
  is_special: true,
  liked_count: 25,
  visited_count: 26,
  sale: { total_price: 2_700_000_000 } as never,
  created_at: '2019-04-01 08:00:00',
  published_at: '2019-04-20 08:00:00',
  estate: {
    area: 90,
    building_age: 28,
    region: { id: 29, name: 'ونک' } as never,
    residential: { number_of_bedrooms: 3 } as never,
    applications: [{ id: 1, title: 'application_residential' }],
  },
  statistics: {
    visited_today: 30,
    visited_this_week: 31,
    visited_total: 32,
    matched_count: 33,
    liked_count: 34,
    searched_count: 35,
  },
});

/**
 * Created on the day before the fixed clock, so the card for an agent says "yesterday". The set of
 * bedrooms is a string with commas, and "2,3" is shown as "2 - 3". The fees are shown in millions:
 * a rent from 5_000_000 to 6_000_000 reads as 5 to 6 million.
 */
const request = {
  id: 36,
  type: 'RENT',
  created_at: '2019-04-22 08:00:00',
  estate_types: [{ id: 1, title: 'apartment' }],
  applications: [{ id: 1, title: 'application_residential' }],
  regions: [{ id: 29, name: 'ونک' }],
  number_of_bedrooms_set: '2,3',
  area_min: 80,
  area_max: 120,
  building_age_min: 4,
  building_age_max: 9,
  mortgage_fee_min: 100_000_000,
  mortgage_fee_max: 200_000_000,
  rent_fee_min: 5_000_000,
  rent_fee_max: 6_000_000,
  match_advertisement_limit: 10,
  number_of_matched_advertisements: 37,
  number_of_new_matched_advertisements: 38,
  visited_agents_count: 39,
} as unknown as AgentRequest;

/**
 * The price is shown in toman, at a tenth of the stored number: 420_000 becomes 42,000. The prices
 * of homes are shown undivided. One notification flag is true and the other false, so that the
 * card for a home must show both words. The two discounts differ because the card for an agent
 * shows 48 and the one for an agency 49.
 */
const offer: Package = {
  id: 40,
  title: 'Pro',
  duration: 41,
  price: 420_000,
  long_term_discount_percent: 0,
  priority_weight: 43,
  has_email_notifications: true,
  has_sms_notifications: false,
  number_of_pictures: 44,
  number_of_agents: 45,
  number_of_laddered: 46,
  is_visible_in_ar: true,
  number_of_regions: 47,
  discount_on_advertisement: 48,
  discount: 49,
  has_full_request_to_matched: true,
};

/**
 * The same offer goes to each shelf, so the differences between the package cards come from the
 * content that the shelf makes of it.
 */
const packageOf = (subject: Subject) => (
  <PackageCard packageItem={offer} content={shelves[subject].card(offer, null)} />
);

/**
 * The same home as in the other lists, whose card here adds the price per metre: 2,700,000,000 /
 * 90 = 30,000,000.
 */
const matched = { ...flat, pivot: {} } as unknown as MatchedAdvertisement;

/**
 * The day of the fixed clock, shown as 1398/2/3 on payments and invoices.
 */
const at = { created_at: '2019-04-23 08:00:00' };
const payment = { ...at, status: 'success', amount: 510_000, is_positive: 1, trace_number: 52 } as Transaction;
/**
 * The total differs from the price of the package in it, so 54,000 on the card proves that the
 * invoice's own amount is used, and not the 42,000 of the offer.
 */
const invoice = { ...at, upgradeable_type: 'agents', invoiceable: offer, total_price: 540_000 } as Invoice;

/** One record with the fields of everything that a message can be about. */
const subject = { ...agent, admin_message: 'عکس ها تار است', advertisement_id: 50, user: person, agent, agency };
/**
 * The assertion holds for the types used below. For a type without a card, AlertCard would be
 * given nothing to show.
 */
const message = (type: Alert['type']) => <AlertCard card={cardOf({ type, alertable: subject } as unknown as Alert)!} />;

/**
 * The keys become the names of the tests. A text that spans several values also fixes their order
 * and what stands between them, while separate texts leave both open. Labels belong in the text
 * wherever a bare number could also be found elsewhere on the card.
 */
const cards: Record<string, { card: ReactNode; says: string[] }> = {
  'a home in the search': {
    card: <ExploreAdvertisementCard advertisement={flat} />,
    says: ['فروش آپارتمان ، ونک', 'کد آگهی 24', '2,700,000,000 تومان', '3خوابه | 90متر | 28ساله'],
  },
  'a home in other lists': {
    card: <AdvertisementCardComponent advertisement={flat} hasStatusBadge />,
    says: ['کد آگهی 24', '2,700,000,000 تومان', '3خوابه | 90 متر | 28ساله', '3 هفته پیش', 'تائید شده'],
  },
  'a home on a profile': {
    card: <SmallAdvertisementCard advertisement={flat} />,
    says: ['فروش آپارتمان, ونک', '1398/1/31', 'کد آگهی :\u200c 24'],
  },
  'a home that fits a request': {
    card: <MatchedCard item={matched} />,
    says: [
      'ونک 3 روز پیش',
      'آپارتمان | مسکونی',
      '2,700,000,000 تومان (متری 30,000,000 تومان)',
      '3 خوابه 90 متر 28 ساله',
    ],
  },
  "the figures on an owner's page": {
    card: <ManageAdvertisementSeenAverageComponent advertisement={flat} />,
    says: ['30 امروز 31 هفته گذشته 32 کل بازدیدها', '33 پیشنهاد شده 34 نشان شده 35 جستجو شده'],
  },
  'an agent': {
    card: <AgentListCardComponent data={agent} />,
    says: ['سارا رضایی تایید شده 4.3', '(13 نظر) 416 آگهی 15'],
  },
  'an agent of an agency': {
    card: <AgencyAgentCard agent={agent} agentManager={null} />,
    says: ['سارا رضایی تایید شده 4.3 مشاور طلایی 416 آگهی (13 نظر)'],
  },
  'an agency': {
    card: <ExploreAgencyCardComponent data={agency} />,
    says: ['البرز 2.4 آژانس ویژه میانگین امتیاز 18 مشاور 20'],
  },
  'the rates of an agent': {
    card: <RateInfoComponent agent={agent} />,
    says: [
      '4.3 از ۵',
      'شناخت محله 1.1 از ۵',
      'توانایی مذاکره 2.2 از ۵',
      'دانش حقوقی 3.3 از ۵',
      'پیگیری و پاسخگویی 4.4 از ۵',
      '13 نظر ثبت شده 14 نظر پاک شده',
    ],
  },
  'the rates of an agent without reviews': {
    card: <RateInfoComponent agent={{ ...agent, average_overall_rate: null }} />,
    // In the ring, and by the stars.
    says: ['0 از ۵ 0 از ۵'],
  },
  'a review': {
    card: <BodyComponent review={review} />,
    says: ['سارا رضایی 1398/2/3 به من در فروش کمک کرد 2.5 خوش قول'],
  },
  'the rates of a review': {
    card: <RatesComponent rates={review} />,
    says: ['1 شناخت محله 2 توانایی مذاکره 3 دانش حقوقی 4 پیگیری و پاسخگویی'],
  },
  "a buyer's own request": {
    card: <OwnRequestCard item={request} />,
    says: [
      '37 38 آگهی برای شما پیدا شد',
      '2 - 3 خوابه 80 - 120 متری 4 تا 9 ساله',
      'بودجه اجاره: 5 میلیون تا 6 میلیون تومان بودجه رهن: 100 میلیون تا 200 میلیون تومان',
      'اجاره آپارتمان #36 توقف درخواست 39',
    ],
  },
  "a buyer's request for an agent": {
    card: <AgentRequestCard item={request} />,
    says: ['دیروز', '2 - 3 خوابه 80 - 120 متری 4 تا 9 ساله', 'ونک باز نشده اجاره آپارتمان | مسکونی #36'],
  },
  'a package for a home': {
    card: packageOf('advertisement'),
    says: [
      'آگهی ویژه 42,000 تومان 41 روز فعال اولویت 43',
      '44 عکس 45 مشاور املاک 46 بروزرسانی',
      'دارد ارسال آگهی به متقاضیان (از طریق ایمیل) ندارد ارسال آگهی به متقاضیان (از طریق پیامک)',
    ],
  },
  'a package for an agent': {
    card: packageOf('agent'),
    says: ['مشاور ویژه 42,000 تومان (ماهانه)', 'اولویت 43', 'در 47 محله', '48% تخفیف در خرید بسته های آگهی'],
  },
  'a package for an agency': {
    card: packageOf('agency'),
    says: ['آژانس ویژه 42,000 تومان (ماهانه) اولویت 43', '49% تخفیف'],
  },
  'a package for a request': { card: packageOf('request'), says: ['ویژه 42,000 تومان 41 روز فعال'] },
  'a payment': {
    card: <TransactionCard data={payment} />,
    says: ['51,000 تومان بانک پاسارگاد | #52 تراکنش موفق 1398/2/3'],
  },
  'an invoice': {
    card: <PurchaseHistory data={invoice} />,
    says: ['بسته مشاور حرفه ای ارتقاء حساب مشاور 54,000 تومان 1398/2/3'],
  },
  'the refusal of a home': {
    card: message('ADVERTISEMENT_DISAPPROVED'),
    says: ['آگهی شما تایید نشد عکس ها تار است ویرایش'],
  },
  'the refusal of an agency': {
    card: message('AGENCY_DISAPPROVED'),
    says: ['ثبت آژانس شما تایید نشد عکس ها تار است ویرایش'],
  },
  'the refusal of an agent': {
    card: message('AGENT_DISAPPROVED'),
    says: ['بعنوان مشاور تائید نشد عکس ها تار است ویرایش'],
  },
  'the refusal of a review': {
    card: message('AGENT_REVIEW_DISAPPROVED'),
    says: ['نظر شما تائید نشد عکس ها تار است ویرایش'],
  },
  'a wish to be called': {
    card: message('ADVERTISEMENT_CALL_REQUEST'),
    says: ['سارا رضایی درخواست تماس', 'روی آگهی50'],
  },
};

test.each(Object.entries(cards))('%s shows its own values', (_, { card, says }) => {
  // Relative dates such as "yesterday" depend on the clock, so it stands at noon in Tehran on
  // 2019-04-23. Only Date is replaced: timers keep running, and code that waits for one isn't held
  // up.
  vi.useFakeTimers({ now: new Date('2019-04-23T12:00:00+03:30'), toFake: ['Date'] });
  const { container } = renderWithStore(createStore(), card);
  for (const text of says) expect(textOf(container)).toContain(text);
});

test('the length of each bar of a rating matches its value', () => {
  const { container } = renderWithStore(createStore(), <RateInfoComponent agent={agent} />);
  // Finds the bars by their inline width, in the order of the document. A rate is shown as its
  // share of 5, so 1.1 gives 22% and 4.4 gives 88%. The list is compared as a whole, so another
  // element with an inline width would make the test fail.
  const bars = [...container.querySelectorAll<HTMLElement>('[style*="width"]')].map(({ style }) => style.width);
  expect(bars).toEqual(['22%', '44%', '66%', '88%']);
});

// The last column is the place in the list of rates, counted from 0. In the second row a later
// agent with an equal rate must not take over, and in the third the missing rate must win over
// 4.9, so it can't be treated as 0.
test.each<[who: string, rates: (number | null)[], best: number]>([
  ['the best rated', [4.1, 4.9, 4.5], 1],
  ['the first of two equal ones', [4.5, 4.9, 4.9], 1],
  ['one without a rate before all others', [4.9, null, 4.1], 1],
])('of the agents who have seen a request, it shows %s', (_, rates, best) => {
  // The agents differ only in their rate and in a picture that is named after their place, so the
  // address of the image reveals which one was chosen.
  const agents = rates.map((average_overall_rate, place) => ({
    ...agent,
    average_overall_rate,
    user: { ...person, display_picture_path: `face${place}.jpg` },
  }));
  const { container } = renderWithStore(createStore(), <BestAgentPicture agents={agents} />);
  expect(container.querySelector('img')?.src).toContain(`face${best}.jpg`);
});

test('the form to edit a review starts with the rates of that review', () => {
  const wizard = <AddUpdateReviewModalComponent agent={agent} review={review} onClose={() => {}} />;
  const { getByRole } = openScreen(createStore(), 'AgentProfile', wizard);
  // Looks in the group of one criterion at a time, since the same numbers can be chosen in all of
  // them. getByRole throws unless exactly one radio matches, so a group without a choice fails
  // here.
  const chosen = criteria.map(({ title }) =>
    within(getByRole('radiogroup', { name: title }))
      .getByRole('radio', { checked: true })
      .getAttribute('aria-label'),
  );
  // The order is that of the criteria, not that of the rates of the review. Responsiveness comes
  // first with its 4, which shows that the rates are matched by name and not by position.
  expect(chosen).toEqual([
    'پیگیری و پاسخگویی 4 از ۵',
    'شناخت محله 1 از ۵',
    'توانایی مذاکره 2 از ۵',
    'دانش حقوقی 3 از ۵',
  ]);
});
