/*
 * Fills the state with agents and with reviews about them. addAgent draws a package first, because
 * its gifts and its number of regions shape the agent, then stores and returns the agent.
 * addReviews takes such an agent and gives it reviews that scatter around one hidden quality, so
 * that an agent's ratings resemble each other.
 */
import type { Region } from '../../src/reference/places/region';
import { languagesOf, serviceOf } from '../agents/tables';
import type { Chance } from '../chance';
import { after, days, toDateTime, toDay } from '../dates';
import { advertisementTypesOf, applicationsOf } from '../kinds';
import { agentGifts, packages } from '../payments/packages';
import type { Account, State, StoredAgent } from '../state';
import { nearest, someNeighbourhood } from './places';

/**
 * addAgent picks the first three of these by position, so at least three must remain and their
 * order decides which is the common one.
 */
const basePackages = packages.agents.filter((entry) => entry.long_term_discount_percent === 0);

const introductions = [
  'با بیش از ده سال تجربه در بازار ملک، کنار شما هستم تا خانه ای را پیدا کنید که واقعا به شما می خورد.',
  'کارشناس رسمی خرید، فروش و اجاره. بازدید رایگان و مشاوره حقوقی پیش از امضای قرارداد.',
  'صداقت و پیگیری، دو اصل کار من است. از اولین تماس تا تحویل کلید همراه شما هستم.',
  'متخصص املاک لوکس و نوساز. فایل های به روز و بازدید در کوتاه ترین زمان.',
  'اگر به دنبال سرمایه گذاری مطمئن هستید، تحلیل قیمت محله را از من بخواهید.',
  'محله را کوچه به کوچه می شناسم و برای هر بودجه ای پیشنهاد دارم.',
];

/**
 * Values in known replace the drawn ones. A neighbourhood is drawn only when no home is passed,
 * and that happens before the draws in the body.
 */
export function addAgent(
  state: State,
  id: number,
  account: Account,
  chance: Chance,
  known: Partial<StoredAgent> = {},
  home: Region = someNeighbourhood(chance),
): StoredAgent {
  const tier = chance.weighted([
    [basePackages[0], 6],
    [basePackages[1], 3],
    [basePackages[2], 1.5],
  ]);
  // Used for the start date: 5 years become 1825 days plus up to 300 more, so that start dates
  // don't all fall on whole years.
  const years = chance.whole(1, 22);
  // The package's gifts are spread early and known last, so a field written between them beats the
  // gifts, and known beats both.
  const agent: StoredAgent = {
    id,
    account_id: account.id,
    ...agentGifts(tier),
    is_verified: chance.is(0.9),
    is_union_member: chance.is(0.6),
    is_visible: chance.is(0.96),
    created_at: toDateTime(after(state.now, -days(chance.whole(3, 900)))),
    number_of_deleted_reviews: chance.is(0.15) ? chance.whole(1, 3) : 0,
    start_work_date: chance.is(0.9) ? toDay(after(state.now, -days(years * 365 + chance.whole(0, 300)))) : null,
    biography: chance.is(0.85) ? chance.pick(introductions) : null,
    regions: nearest(home, chance.whole(1, tier.number_of_regions)),
    phone_numbers: chance.is(0.6) ? [{ phone_number: `021${chance.whole(22000000, 88999999)}`, type: 'OTHER' }] : [],
    languages: languagesOf([
      10,
      ...(chance.is(0.45) ? [4] : []),
      ...(chance.is(0.2) ? [chance.pick([1, 14, 15, 5])] : []),
    ]),
    expertise_advertisement_types: advertisementTypesOf(chance.some([1, 2, 3, 4], chance.whole(1, 4))),
    expertise_applications: applicationsOf([1, ...chance.some([2, 4, 5, 6, 11], chance.whole(0, 3))]),
    id_card_path: `drawn/card/${chance.whole(1, 9)}.png`,
    agent_license_card_path: chance.is(0.7) ? `drawn/card/${chance.whole(10, 19)}.png` : null,
    suggested_by: new Set(),
    earlier_suggestions: Math.round(chance.next() ** 2 * 90),
    ...known,
  };
  state.agents.set(id, agent);
  return agent;
}

const praise = [
  'بسیار خوش برخورد و پیگیر بودند. در کمتر از دو هفته خانه دلخواهمان را پیدا کردیم.',
  'اطلاعات کاملی از محله داشتند و در مذاکره قیمت خیلی کمک کردند.',
  'قرارداد را خط به خط توضیح دادند، با خیال راحت امضا کردم.',
  'وقت شناس و حرفه ای. پیشنهاد می کنم.',
  'فایل هایی که معرفی کردند دقیقا مطابق خواسته ما بود.',
];
const criticism = [
  'پیگیری می توانست بهتر باشد، ولی در نهایت معامله انجام شد.',
  'چند بار برای بازدید هماهنگ نشده بود.',
  'قیمت ها کمی بالاتر از واقعیت اعلام می شد.',
];

/**
 * Raise leastQuality for an agent who should be well reviewed; the quality is drawn between it and
 * 5.
 */
export function addReviews(
  state: State,
  agent: StoredAgent,
  count: number,
  authors: Account[],
  chance: Chance,
  leastQuality = 2.6,
) {
  const quality = chance.between(leastQuality, 5);
  // Each call scatters anew around the same quality. Rounding can leave the scale, so 4.6 + 0.9 =
  // 5.5 becomes 6 and is cut to 5.
  const rate = () => Math.min(5, Math.max(1, Math.round(quality + chance.spread())));
  for (const author of chance.some(authors, count)) {
    // Counting on from the size gives free ids as long as reviews are numbered from 1 without
    // gaps.
    const id = state.reviews.size + 1;
    const rates = [rate(), rate(), rate(), rate()];
    // The plain mean, not rounded: 4, 4, 3 and 4 give 3.75. Above 3.2 the text comes from the
    // praise, otherwise from the criticism, so words and stars agree.
    const overall_rate = rates.reduce((sum, value) => sum + value) / rates.length;
    state.reviews.set(id, {
      id,
      agent_id: agent.id,
      account_id: author.id,
      provided_service: serviceOf(chance.whole(1, 8))!,
      rate_of_responsiveness: rates[0],
      rate_of_region_cognition: rates[1],
      rate_of_negotiation_skill: rates[2],
      rate_of_law_knowledge: rates[3],
      overall_rate,
      description: chance.is(0.8) ? chance.pick(overall_rate > 3.2 ? praise : criticism) : null,
      published_at: toDay(after(state.now, -days(chance.whole(1, 700)))),
    });
  }
}
