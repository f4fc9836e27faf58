/*
 * Derives two lists from the same five rows, which differ in visibility and in one label.
 */
import { catalogue, withLabels } from '../catalogue';

const types = catalogue([
  [1, 'sale', 'فروش'],
  [2, 'rent', 'رهن و اجاره', 'Rent and mortgage'],
  [3, 'presale', 'پیش فروش', 'Pre-sale'],
  [4, 'construction_contribution', 'مشارکت در ساخت'],
  [5, 'investment_advice', 'مشاوره سرمایه گذاری', 'investment_advice'],
]);

/**
 * Hidden types stay in the list with `is_visible` 0, so their ids can still be looked up. Presale
 * is 1 in the first list and 0 in the second.
 */
const showAllBut = (...hidden: string[]) =>
  types.map((type) => ({ ...type, is_visible: hidden.includes(type.title) ? (0 as const) : (1 as const) }));

// The wizard and shared texts read this list, filters and labels the catalogue below.
export const AdvertisementTypeList = showAllBut('investment_advice');

export const AdvertisementTypeCatalogue = withLabels(showAllBut('presale', 'investment_advice'), {
  construction_contribution: 'مشارکت',
});
