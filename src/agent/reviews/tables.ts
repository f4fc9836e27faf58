import { catalogue } from '../../reference/catalogue';
import type { Review } from '../types';

/** The criteria that an agent is rated by, in the order of the review form. */
export const criteria = [
  { field: 'rate_of_responsiveness', title: 'پیگیری و پاسخگویی' },
  { field: 'rate_of_region_cognition', title: 'شناخت محله' },
  { field: 'rate_of_negotiation_skill', title: 'توانایی مذاکره' },
  { field: 'rate_of_law_knowledge', title: 'دانش حقوقی' },
] as const;

/** The same criteria in the order in which the rates are shown. */
export const shownCriteria = [...criteria.slice(1), criteria[0]];

export type Rates = Pick<Review, (typeof criteria)[number]['field']>;

/** What an agent may have done for the author of a review. */
export const ProvidedServiceCatalogue = catalogue(
  [
    [1, 'agent_provided_service_buy', 'خرید'],
    [2, 'agent_provided_service_sale', 'فروش'],
    [3, 'agent_provided_service_lease', 'اجاره دادن'],
    [4, 'agent_provided_service_rent', 'اجاره کردن'],
    [5, 'agent_provided_service_presale', 'پیش فروش'],
    [6, 'agent_provided_service_prebuy', 'پیش خرید'],
    [7, 'agent_provided_service_construction_contribution', 'مشارکت در ساخت'],
    [8, 'agent_provided_service_investment_consultancy', 'مشاوره سرمایه گذاری'],
  ],
  'agent_provided_service_',
);

export const REVIEWS_TITLE = 'نظرات و امتیازات';
