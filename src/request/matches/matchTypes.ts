/*
 * Holds the title, description and colour of each match type in one table and finds an entry by
 * its type. Most descriptions go on from their title, often with "but" or "and", so a change to
 * one text must still fit the other. The order of the entries carries meaning, from close to
 * distant fits, but the lookup doesn't depend on it.
 */
import type { MatchType } from '../types';

/**
 * Shared by two types that both keep to the wanted area and budget and differ in what they give
 * up: the pool and tennis court, or all wished features.
 */
const IN_PLACE_AND_BUDGET = 'اما در محله مورد نظر و محدوده بودجه شما';

/** How a home can fit a request, from the closest fit on. */
export const requestMatchTypes: { type: MatchType; title: string; description: string; color: string }[] = [
  {
    type: 'TYPE_EXACT_MATCH',
    title: 'کاملا مطابق با درخواست شما',
    description: 'و بر اساس تمام مشخصات درخواستی',
    color: '#19B933',
  },
  {
    type: 'TYPE_GIVE_UP_LUXURIES',
    title: 'با صرف نظر از استخر و زمین تنیس',
    description: IN_PLACE_AND_BUDGET,
    color: '#7B67FF',
  },
  {
    type: 'TYPE_EXACT_PRICE',
    title: 'بدون در نظر گرفتن امکانات درخواستی',
    description: IN_PLACE_AND_BUDGET,
    color: '#00B1A6',
  },
  {
    type: 'TYPE_FURTHER_MATCH',
    title: 'کمی دورتر از محله مورد نظر',
    description: 'و در محدوده بودجه شما',
    color: '#6E7688',
  },
  {
    type: 'TYPE_HIGHER_PRICE',
    title: 'اگر ۱۰٪ بیشتر هزینه کنید!',
    description: 'اما از مشخصات درخواستی خود کم نکنید',
    color: '#EE4957',
  },
  {
    type: 'TYPE_EXCLUDE_PRICE',
    title: 'بدون در نظر گرفتن بودجه شما',
    description: 'اما با در نظر گرفتن تمام مشخصات دیگر',
    color: '#B5487A',
  },
  { type: 'TYPE_OTHER_REGIONS', title: 'در محدوده بودجه شما', description: 'اما در محله های دیگر', color: '#008AC2' },
  { type: 'TYPE_SYNONYMS', title: 'مطابق با درخواست شما', description: 'اما از انواع ملک های مشابه', color: '#30B0FE' },
];

/** None for a buyer's status, or for a type that this version doesn't know. */
export const findMatchType = (key: string | null) => requestMatchTypes.find(({ type }) => type === key);
