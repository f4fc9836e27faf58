/*
 * Turns a package and the current tier into plain data for a card: its texts, pictures, button and
 * features. Nothing here renders or reads the store. Each function in `cards` writes its own texts
 * and takes the common parts from small helpers: `crowned` gives the badge and price, and
 * `membership` adds the period and button of agents and agencies. The button depends only on
 * tiers, not on prices or dates.
 */
import type { ImageSourcePropType } from 'react-native';
import { ImageCatalogue } from '../../kit/pictures/images';
import type { Tier } from '../../reference/values';
import { inToman } from '../look';
import type { Package } from '../types';

interface CardButton {
  text: string;
  /**
   * Left out, not set to false, on buttons that can't be pressed to buy or choose.
   */
  isEnabled?: boolean;
  isGrey?: boolean;
}

/** What a package's card says, from top to bottom. */
export interface CardContent {
  badge: ImageSourcePropType;
  /**
   * Undefined when the card has no text for the tier, as for a Gold request package. The same goes
   * for `lines`.
   */
  name: string | undefined;
  price: string;
  isMonthly?: boolean;
  lines: (string | undefined)[];
  /**
   * Null means no button at all, which is the case for the Basic advertisement card when Basic is
   * the current tier.
   */
  button: CardButton | null;
  figures?: [above: string | number, below: string][];
  /** Which line of the figures holds their values. */
  valueLine?: 'above' | 'below';
  /** `lead` is a coloured text in front of the other. */
  features: [isIncluded: boolean | number, text: string, lead?: string][];
}

/**
 * `current` is null when no tier is known for the record, so each card must also work without one.
 */
export type CardKind = (offer: Package, current: Tier | null) => CardContent;

const { advertisementImages, agentAgencyKurtoImages } = ImageCatalogue.packages;

const FREE = 'رایگان';
const CURRENT = 'بسته فعلی';
const CHOOSE = 'انتخاب';
/**
 * Both button helpers return this same object, so it must not be changed in place.
 */
const buy: CardButton = { text: 'خرید', isEnabled: true };

function advertisementButton(tier: Tier, current: Tier | null): CardButton | null {
  // Tiers are compared for equality, not rank: with Gold as the current tier, the Pro card still
  // offers to buy.
  if (tier !== 'Basic') return tier === current ? { text: CURRENT } : buy;
  // Without a current tier, Basic is labelled as the current package. With Pro or Gold it reads
  // `CHOOSE`, but grey and without `isEnabled`.
  return current === 'Basic' ? null : { text: current ? CHOOSE : CURRENT, isGrey: true };
}

/**
 * Unlike an advertisement, a membership has a button in every case. Basic is tested first, so its
 * label stays the same whatever the current tier is.
 */
function membershipButton(tier: Tier, current: Tier | null): CardButton {
  if (tier === 'Basic') return { text: 'بسته پایه', isGrey: true };
  return tier === current ? { text: CURRENT, isGrey: true } : buy;
}

/**
 * A price of 0 is falsy and becomes the word for free instead of an amount.
 */
const crowned = ({ title, price }: Package) => ({
  badge: agentAgencyKurtoImages[title],
  price: price ? inToman(price) : FREE,
});

/**
 * A free package isn't marked as monthly, so the mark can't stand beside the word for free.
 */
const membership = (offer: Package, current: Tier | null) => ({
  ...crowned(offer),
  isMonthly: offer.price > 0,
  button: membershipButton(offer.title, current),
});

/**
 * A tier that is missing from `texts` gives undefined, not an error. That is why the texts are
 * `Partial`.
 */
const ofTier = ({ title }: Package, texts: Partial<Record<Tier, string>>) => texts[title];

/**
 * `satisfies` at the end gives `offer` and `current` their types, yet keeps the exact keys, so
 * that a misspelt card name in `shelves` doesn't compile.
 */
export const cards = {
  AdvertisementPackageCardComponent: (offer, current) => ({
    badge: advertisementImages[offer.title],
    name: ofTier(offer, { Basic: 'آگهی عادی', Pro: 'آگهی ویژه', Gold: 'آگهی طلایی' }),
    price: offer.price ? `${inToman(offer.price)} ` : FREE,
    lines: [`${offer.duration} روز فعال `, `اولویت ${offer.priority_weight} در نمایش آگهی`],
    button: advertisementButton(offer.title, current),
    figures: [
      [offer.number_of_pictures, 'عکس'],
      [offer.number_of_agents, 'مشاور املاک'],
      [offer.number_of_laddered, 'بروزرسانی'],
    ],
    valueLine: 'above',
    features: [
      [offer.is_visible_in_ar, 'نمایش آگهی در بخش واقعیت افزوده'],
      [true, 'پنل مدیریت آگهی و نمایش آمار بازدید'],
      [true, 'ارسال آگهی به متقاضیان (درون برنامه)'],
      [offer.has_email_notifications, 'ارسال آگهی به متقاضیان (از طریق ایمیل)'],
      [offer.has_sms_notifications, 'ارسال آگهی به متقاضیان (از طریق پیامک)'],
    ],
  }),

  // The captions of the figures come first here and the values second, hence `below`. With a
  // discount of 20, the last feature is included and led by "20% تخفیف"; with 0 it is marked as
  // not included and has no lead.
  AgentPackageCardComponent: (offer, current) => ({
    ...membership(offer, current),
    name: ofTier(offer, { Basic: 'مشاور عادی', Pro: 'مشاور ویژه', Gold: 'مشاور طلایی' }),
    lines: [
      ofTier(offer, {
        Basic: 'دریافت محدود درخواستهای ملک متقاضیان',
        Pro: 'دریافت روزانه درخواستهای ملک متقاضیان',
        Gold: 'دریافت لحظه ای درخواستهای ملک متقاضیان',
      }),
      `اولویت ${offer.priority_weight} در نمایش لیست مشاورین`,
    ],
    figures: [
      ['مجاز به فعالیت', `در ${offer.number_of_regions} محله`],
      ['ثبت آگهی رایگان', 'نا محدود'],
    ],
    valueLine: 'below',
    features: [
      [true, 'ثبت نام و ایجاد پروفایل شخصی مشاور'],
      [true, 'پنل مدیریت آگهی ها و نمایش آمار بازدید'],
      offer.discount_on_advertisement
        ? [true, ' در خرید بسته های آگهی', ` ${offer.discount_on_advertisement}% تخفیف`]
        : [false, 'تخفیف در خرید بسته های آگهی'],
    ],
  }),

  // The Basic text says there is no discount without looking at `offer.discount`. The other tiers
  // print its number.
  AgencyPackageCardComponent: (offer, current) => ({
    ...membership(offer, current),
    name: ofTier(offer, { Basic: 'آژانس عادی', Pro: 'آژانس ویژه', Gold: 'آژانس طلایی' }),
    lines: [
      `اولویت ${offer.priority_weight} در نمایش لیست آژانس ها`,
      offer.title === 'Basic'
        ? 'بدون تخفیف آگهی ویژه و عضویت مشاورین شما'
        : `${Number(offer.discount)}% تخفیف آگهی ویژه و عضویت مشاورین شما`,
    ],
    features: [
      [true, 'ثبت نام و ایجاد پروفایل اختصاصی آژانس'],
      [true, 'نمایش نام آژانس در بخش واقعیت افزوده'],
      [true, 'پنل مدیریت مشاورین املاک'],
    ],
  }),

  // `current` isn't used: the Pro button can be chosen even if the request already has Pro. Email
  // and SMS share one feature, which counts as included when the package has either.
  RequestPackageCardComponent: (offer) => ({
    ...crowned(offer),
    name: ofTier(offer, { Basic: 'پایه', Pro: 'ویژه' }),
    lines: [
      `${offer.duration} روز فعال`,
      ofTier(offer, { Basic: 'ارسال درخواست برای ۵ مشاور محله', Pro: 'ارسال درخواست برای تمام مشاورین محله' }),
    ],
    button: offer.title === 'Basic' ? { text: 'پیش فرض' } : { text: CHOOSE, isEnabled: true },
    features: [
      [offer.has_full_request_to_matched, 'دسترسی کامل به ملک های یافت شده'],
      [true, 'اطلاع رسانی فوری (درون برنامه)'],
      [offer.has_email_notifications || offer.has_sms_notifications, 'اطلاع رسانی فوری (پیامک، ایمیل)'],
    ],
  }),
} satisfies Record<string, CardKind>;
