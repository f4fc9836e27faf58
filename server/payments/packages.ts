/*
 * Builds the lists of packages on sale, one list for each subject, when the module loads. Short
 * rows of tier, monthly rial price and extras are multiplied by the periods on offer and laid over
 * a set of empty defaults. Invoices look packages up here by id, and the agents' helper picks out
 * the fields that a bought package writes to an agent.
 */
import type { Invoice, Package } from '../../src/payment/types';
import type { Tier } from '../../src/reference/values';

export type Subject = Invoice['upgradeable_type'];

/**
 * The ground that each offer's gift is laid over, so a row names only what differs. The term's own
 * discount percent is spread later and replaces the 0 given here.
 */
const nothing: Omit<Package, 'id' | 'title' | 'duration' | 'price'> = {
  long_term_discount_percent: 0,
  priority_weight: 0,
  has_email_notifications: false,
  has_sms_notifications: false,
  number_of_pictures: 0,
  number_of_agents: 0,
  number_of_laddered: 0,
  is_visible_in_ar: false,
  number_of_regions: 0,
  discount_on_advertisement: 0,
  discount: 0,
  has_full_request_to_matched: false,
};

type Gift = Partial<typeof nothing>;
type Offer = [tier: Tier, rialAMonth: number, gift: Gift];

/**
 * The first row must stay the base period: offers uses it alone when no terms are passed, and for
 * a tier priced 0 even when they are.
 */
const longTerms = [
  { months: 1, long_term_discount_percent: 0 },
  { months: 3, long_term_discount_percent: 10 },
  { months: 6, long_term_discount_percent: 20 },
];

/** Each tier begins with its base period. A free one has no other. */
const offers = (firstId: number, tiers: Offer[], terms = longTerms.slice(0, 1)): Package[] =>
  tiers
    .flatMap(([title, price, gift]) =>
      (price === 0 ? terms.slice(0, 1) : terms).map(({ months, long_term_discount_percent }) => ({
        ...nothing,
        ...gift,
        title,
        duration: months * 30,
        price: price * months,
        long_term_discount_percent,
      })),
    )
    .map((entry, index) => ({ id: firstId + index, ...entry }));

/**
 * Ids count up from the first argument in list order, so inserting a tier or a period renumbers
 * those after it. For agents, Basic is 21, Pro 22 to 24 and Gold 25 to 27. Prices cover the whole
 * period before discount: the agents' Pro for 3 months is 3 x 3,500,000 = 10,500,000, with the 10%
 * left for the invoice to take off.
 */
export const packages: Record<Subject, Package[]> = {
  advertisement: offers(1, [
    ['Basic', 0, { number_of_pictures: 25, number_of_agents: 1 }],
    [
      'Pro',
      1_200_000,
      {
        number_of_pictures: 30,
        number_of_agents: 3,
        number_of_laddered: 3,
        priority_weight: 5,
        has_sms_notifications: true,
      },
    ],
    [
      'Gold',
      2_900_000,
      {
        number_of_pictures: 40,
        number_of_agents: 5,
        number_of_laddered: 8,
        priority_weight: 10,
        has_sms_notifications: true,
        has_email_notifications: true,
        is_visible_in_ar: true,
      },
    ],
  ]),
  requests: offers(11, [
    ['Basic', 0, {}],
    [
      'Pro',
      900_000,
      {
        has_full_request_to_matched: true,
        has_sms_notifications: true,
        has_email_notifications: true,
        priority_weight: 5,
      },
    ],
  ]),
  agents: offers(
    21,
    [
      ['Basic', 0, { number_of_regions: 2 }],
      [
        'Pro',
        3_500_000,
        { number_of_regions: 5, discount_on_advertisement: 10, priority_weight: 5, has_sms_notifications: true },
      ],
      [
        'Gold',
        7_900_000,
        {
          number_of_regions: 10,
          discount_on_advertisement: 25,
          priority_weight: 10,
          has_sms_notifications: true,
          has_email_notifications: true,
        },
      ],
    ],
    longTerms,
  ),
  agencies: offers(
    41,
    [
      ['Basic', 0, { number_of_agents: 3 }],
      ['Pro', 6_900_000, { number_of_agents: 10, discount: 10, priority_weight: 5 }],
      ['Gold', 14_900_000, { number_of_agents: 40, discount: 25, priority_weight: 10 }],
    ],
    longTerms,
  ),
};

/**
 * Searches one subject's list, so 22 is found for agents but gives undefined for advertisements,
 * as null does. The result is the shared entry itself, which invoices also hold, so it must not be
 * altered.
 */
export const findPackage = (subject: Subject, id: number | null) => packages[subject].find((entry) => entry.id === id);

/** What the free tier of a subject gives. */
export const basic = (subject: Subject) => packages[subject][0];

const receiving = { Basic: 'REQUEST_RECEIVE_LIMITED', Pro: null, Gold: 'REQUEST_RECEIVE_INSTANT' } as const;

/**
 * The discount on advertisements is not copied to the agent; invoices find it again through
 * package_title.
 */
export const agentGifts = ({ title, number_of_regions }: Package) => ({
  package_title: title,
  number_of_regions,
  request_receive_type: receiving[title],
});
