/*
 * Puts together the Persian text of a seeded advertisement from stock phrases and the estate's own
 * data. `describe` takes an opener by advertisement type and praise by the kind's `features`,
 * fills in area, bedrooms, region and floor, and lists a few labelled properties. The picks go
 * through the `chance` that the caller hands in.
 */
import type { Estate } from '../../src/advertisement/types';
import { PropertyCatalogue } from '../../src/reference/estates/properties';
import type { Chance } from '../chance';
import type { EstateKind } from './estateKinds';

/**
 * Indexed by the number of bedrooms, from 1 to 6. `describe` leaves the phrase out when the count
 * is zero or missing.
 */
const numbers = ['', 'یک', 'دو', 'سه', 'چهار', 'پنج', 'شش'];
/**
 * The leading "تعداد " ("number of") is cut off, because the label stands in a list of what the
 * home has.
 */
const labels = new Map(PropertyCatalogue.map(({ title, dictionary }) => [title, dictionary.fa.replace(/^تعداد /, '')]));
/**
 * Anchored at the start only, so longer titles that begin with one of these count too.
 */
const worthTelling =
  /^(luxury|general_amenity_(balcony|warehouse|yard|cctv)|special_amenity_(parking|elevator|master))/;

const openers = {
  sale: ['فروش فوری', 'فروش ویژه', 'فرصت خرید', 'برای فروش:', 'فایل شخصی،'],
  rent: ['رهن و اجاره', 'اجاره', 'آماده تحویل،', 'اجاره به خانواده یا شرکت:', 'رهن کامل یا اجاره'],
  presale: ['پیش فروش', 'پیش فروش با شرایط اقساطی،', 'پروژه در حال ساخت،'],
  construction_contribution: ['مشارکت در ساخت', 'آماده مشارکت:', 'مشارکت با سازنده خوش نام،'],
};

const praise: Record<EstateKind['features'], string[]> = {
  home: [
    ...['نورگیر عالی و نقشه مهندسی بدون پرتی', 'دسترسی آسان به مترو و مراکز خرید', 'کوچه دنج و همسایه های محترم'],
    ...['بازسازی کامل با متریال درجه یک', 'سالن پرده خور و آشپزخانه جزیره', 'ویوی باز و ابدی', 'نزدیک پارک و مدرسه'],
    ...['بسیار خوش نقشه، مناسب خانواده کم جمعیت', 'لابی مجلل و مشاعات تمیز', 'دو دقیقه تا بزرگراه، بدون سر و صدا'],
  ],
  shop: ['بر اصلی با پاخور بالا', 'مناسب برند و رستوران', 'دهنه عریض و سقف بلند', 'موقعیت عالی برای سرمایه گذاری'],
  industry: [
    'دسترسی مناسب برای تریلی',
    'زمین تخت و حصارکشی شده',
    'دارای پروانه و استعلام های لازم',
    'جرثقیل سقفی و باسکول',
  ],
  land: ['بر مناسب و قواره عالی', 'دارای جواز ساخت', 'بدون عقب نشینی', 'مناسب ساخت و ساز و سرمایه گذاری', 'معبر عریض'],
};

const closers = [
  ...[
    'بازدید با هماهنگی قبلی.',
    'قیمت مقطوع.',
    'تخفیف پای معامله.',
    'لطفا فقط خریدار واقعی تماس بگیرد.',
    'کلید در دفتر.',
  ],
  ...['سند تک برگ، آماده انتقال.', 'مشاوره رایگان.', 'بازدید همه روزه تا ساعت 21.', ''],
];

export function describe(
  type: keyof typeof openers,
  kind: EstateKind,
  { area, building_age, region, residential, properties }: Estate,
  chance: Chance,
) {
  const bedrooms = residential?.number_of_bedrooms;
  const floor = residential?.floor_number;
  const told = properties.filter(({ title }) => worthTelling.test(title)).map(({ title }) => labels.get(title));
  // Parts that don't apply become `false` and are filtered out below. An area of 120 with 2
  // bedrooms gives "120 متری دو خوابه". The floor is told only above 0, and then still by chance.
  const parts = [
    `${chance.pick(openers[type])} ${kind.name} ${area} متری${bedrooms ? ` ${numbers[bedrooms]} خوابه` : ''} در ${region?.name ?? 'منطقه ای خوب'}`,
    building_age === 0 && 'کلید نخورده و نوساز',
    typeof floor === 'number' && floor > 0 && chance.is(0.5) && `طبقه ${floor} از ${residential?.number_of_floors}`,
    ...chance.some(praise[kind.features], chance.whole(1, 2)),
    told.length > 0 && `دارای ${chance.some(told, 5).join('، ')}`,
  ];
  return `${parts.filter(Boolean).join('.\n')}.\n${chance.pick(closers)}`.trim();
}
