/*
 * Holds the texts, pictures and discount rows in which the invoices of the four kinds of purchase
 * differ. The invoice's components contain no case for a subject: they get a top and a bottom part
 * from the table at the end and read what they need from it.
 */
import type { ImageSourcePropType } from 'react-native';
import { ImageCatalogue } from '../../kit/pictures/images';
import type { Tier } from '../../reference/values';
import type { Package, Subject } from '../types';

export interface TopPart {
  /** The tiers that have a name and a look of their own; any other looks like the basic one. */
  plans: Partial<Record<Tier, string>>;
  /**
   * Needs every tier, unlike the names, because the fallback to Basic must find a picture.
   */
  pictures: Record<Tier, ImageSourcePropType>;
  /**
   * Adds the period's buttons and the long-term discount to the band, and selects the size of its
   * picture.
   */
  hasPeriods?: boolean;
}

/**
 * The keys are also field names of the invoice, from which the amounts are read, so they can't be
 * renamed here alone.
 */
export const discountLabels = {
  long_term_discount: 'تخفیف خرید بلند مدت',
  agent_package_discount: 'تخفیف مشاور ویژه / طلایی',
  agency_package_discount: 'تخفیف عضویت در آژانس طلایی / ویژه',
  gift_discount: 'تخفیف هدیه',
};

export interface BottomPart {
  /** Names the package in the first row. */
  describe: (bought: Package) => string;
  /**
   * Shown in this order.
   */
  discounts: (keyof typeof discountLabels)[];
}

/**
 * Counts a month as 30 days and rounds down: 90 days are 3 months, 45 are 1, and fewer than 30 are
 * 0.
 */
export const monthsOf = ({ duration }: Package) => Math.floor(duration / 30);

/**
 * A tier that the caller gives no word for is called ordinary.
 */
const tierWord = ({ title }: Package, words: Partial<Record<Tier, string>>) => words[title] ?? 'عادی';

/**
 * A Pro package of 90 days becomes "عضویت حرفه ای 3 ماهه".
 */
const membership = (bought: Package) =>
  `عضویت ${tierWord(bought, { Pro: 'حرفه ای', Gold: 'طلایی' })} ${monthsOf(bought)} ماهه`;

const crowns = ImageCatalogue.packages.agentAgencyKurtoImages;
/**
 * Where both sets have the same tier, the invoice's picture wins, as it is spread last.
 */
const badges = { ...ImageCatalogue.packages.advertisementImages, ...ImageCatalogue.invoice.advertisement };

/**
 * The satisfies check keeps the literal keys, so a misspelt part in the table below fails to
 * compile.
 */
const tops = {
  AgentTopComponent: {
    plans: { Pro: 'عضویت مشاور حرفه ای', Gold: 'عضویت مشاور طلایی' },
    pictures: crowns,
    hasPeriods: true,
  },
  AgencyTopComponent: {
    plans: { Pro: 'عضویت آژانس ویژه', Gold: 'عضویت آژانس طلایی' },
    pictures: crowns,
    hasPeriods: true,
  },
  AdvertisementTopComponent: { plans: { Pro: 'آگهی ویژه', Gold: 'آگهی طلایی' }, pictures: badges },
  RequestTopComponent: { plans: { Pro: 'درخواست ویژه' }, pictures: badges },
} satisfies Record<string, TopPart>;

const bottoms = {
  AgentBottomComponent: {
    describe: membership,
    discounts: ['long_term_discount', 'agency_package_discount', 'gift_discount'],
  },
  AgencyBottomComponent: { describe: membership, discounts: ['long_term_discount', 'gift_discount'] },
  AdvertisementBottomComponent: {
    describe: (bought) => `آگهی ${tierWord(bought, { Pro: 'ویژه', Gold: 'طلایی' })} ${monthsOf(bought)} ماهه`,
    discounts: ['agent_package_discount', 'agency_package_discount', 'gift_discount'],
  },
  RequestBottomComponent: {
    // Requests are counted in days, so 30 stays "30 روزه" and isn't turned into a month.
    describe: (bought) => `درخواست ${tierWord(bought, { Pro: 'ویژه' })} ${bought.duration} روزه`,
    discounts: ['gift_discount'],
  },
} satisfies Record<string, BottomPart>;

/**
 * The Record type makes a new subject fail to compile until it has an entry here.
 */
export const invoiceParts: Record<Subject, { title: string; top: TopPart; bottom: BottomPart }> = {
  agent: { title: 'ارتقاء عضویت مشاور', top: tops.AgentTopComponent, bottom: bottoms.AgentBottomComponent },
  agency: { title: 'ارتقاء عضویت آژانس', top: tops.AgencyTopComponent, bottom: bottoms.AgencyBottomComponent },
  advertisement: {
    title: 'ارتقاء آگهی',
    top: tops.AdvertisementTopComponent,
    bottom: bottoms.AdvertisementBottomComponent,
  },
  request: { title: 'ارتقاء درخواست', top: tops.RequestTopComponent, bottom: bottoms.RequestBottomComponent },
};
