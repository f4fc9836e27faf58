/*
 * Gathers the wording, colours and age rules in which two home cards differ, so that one set of
 * text functions can serve both. Those functions take a look as their second argument and fill its
 * templates with amounts.
 */
import { colors, getColorByAdvertisementType } from '../../kit/theme/colors';
import { AdvertisementTypeCatalogue } from '../../reference/estates/advertisementTypes';
import { strings } from '../../reference/exploreTexts';
import { readFromObjectDictionary } from '../../rules/dictionary';
import { calcExploreTimeAgo, calcTimeAgo } from '../../rules/times';
import { displayDate } from '../details/displayDate';
import { AGREED_PRICE } from '../details/prices';
import type { AdvertisementItem } from '../types';

/** What sets the card of the search tab apart from that of the other lists. */
export interface CardLook {
  typeName: (title: string) => string;
  /** "{0}" is replaced by the amount, and in `area` by the measure. */
  price: { total: string; deposit: string; rent: string; between: string; unknown: string };
  area: string;
  age: (home: AdvertisementItem) => string;
  ribbon: (title: string) => string;
  heart: { liked: string; plain: string };
}

const exploreTypes: Partial<Record<string, string>> = {
  sale: strings.sale,
  rent: strings.rent,
  presale: strings.presale,
  construction_contribution: strings.construction_contribution,
};

export const exploreLook: CardLook = {
  // A type outside the table gives an empty name, which titleOf trims away.
  typeName: (title) => exploreTypes[title] ?? '',
  price: {
    total: '{0} تومان',
    deposit: 'رهن: {0} تومان',
    rent: 'اجاره: {0} تومان',
    between: '، ',
    unknown: AGREED_PRICE,
  },
  area: '{0}متر',
  // Counts from laddered_at alone, whereas the other look goes through displayDate, which can
  // settle on the creation date.
  age: ({ laddered_at }) => calcExploreTimeAgo(laddered_at),
  ribbon: (title) => getColorByAdvertisementType({ title }),
  heart: { liked: colors.red, plain: colors.dark },
};

const ribbons: Partial<Record<string, string>> = {
  rent: colors.blue,
  sale: colors.purple,
  presale: colors.purple,
  construction_contribution: colors.red,
  investment_advice: colors.red,
};

/**
 * The spaces inside these templates reach the screen: the deposit's closing space and `between`
 * together make two. With `unknown` empty, a home without a price shows no price text.
 */
export const stackLook: CardLook = {
  typeName: (title) => readFromObjectDictionary(title, AdvertisementTypeCatalogue),
  price: { total: '{0} تومان ', deposit: 'رهن: {0} تومان، ', rent: 'اجاره: {0} تومان ', between: ' ', unknown: '' },
  area: '{0} متر ',
  age: (home) => calcTimeAgo(displayDate(home)),
  // A type without a colour of its own gets a black ribbon.
  ribbon: (title) => ribbons[title] ?? colors.black,
  heart: { liked: '#EE4957', plain: '#7E89A1' },
};
