/*
 * Runs detailLines over a table of homes and compares the complete list of lines. Each row sets
 * just the fields it is about, so an extra line from another field would fail it as well.
 */
import { expect, it } from 'vitest';
import { home } from '../../testing/homes';
import type { Advertisement, PresaleTerms, RentTerms, SaleTerms } from '../types';
import { detailLines } from './detailLines';

/**
 * These builders let a row name only the terms under test; the casts stand for the fields left
 * out.
 */
const sale = (terms: Partial<SaleTerms>) => home('sale', { sale: terms as SaleTerms });
const rent = (terms: Partial<RentTerms>) => home('rent', { rent: terms as RentTerms });
const presale = (terms: Partial<PresaleTerms>) => home('presale', { presale: terms as PresaleTerms });
/**
 * Estate details are tested on a contribution, which brings no sale, rent or presale terms into
 * the result.
 */
const estate = (fields: Partial<Advertisement['estate']>) => home('construction_contribution', { estate: fields });
/**
 * Wraps the residential part for the rows on floors, units and beds.
 */
const rooms = (fields: object) => estate({ residential: fields as Advertisement['estate']['residential'] });

// Spaces and zero-width characters in the expected texts count, as the comparison is exact. Zero
// is treated in two ways: 0 floors say nothing, but 0 beds, owners or ceiling areas get a line. A
// width of 12.6 is rounded to 13, and a land area of 1250 gains a thousands separator. The same
// day reads 1403/1/1 as an evacuation date and 1403/01/01 as a delivery date, which has its own
// pattern. The last row gives sale terms to a contribution and expects them to be ignored.
it.each<[string, Advertisement, string[]]>([
  ['nothing', home('sale'), []],
  ['furnished, with its second blank', sale({ is_furnished: true }), ['مبله:  بله']],
  ['rebuilt', estate({ is_rebuilt: true }), ['بازسازی شده: بله']],
  ['when it is free', home('rent', { evacuation_date: '2024-03-20' }), ['تاریخ تخلیه: 1403/1/1']],
  ['a count of 0 that says nothing', rooms({ number_of_floors: 0, number_of_units_per_floor: 0 }), []],
  [
    'storeys, units and beds',
    rooms({ number_of_floors: 5, number_of_units_per_floor: 2, number_of_beds: 0 }),
    ['تعداد کل طبقات: 5', 'تعداد واحد در هر طبقه: 2', 'تعداد تخت: 0'],
  ],
  ['a kind of unit', rooms({ property_type: 'DUPLEX' }), ['نوع واحد: دوپلکس']],
  ['an unknown kind of unit', rooms({ property_type: 'CASTLE' }), ['نوع واحد: -']],
  [
    'a loan that is not taken over',
    sale({ has_loan: false, loan_amount: 1_500_000_000 }),
    ['مبلغ وام در دسترس (تومان): 1.5 میلیارد  تومان'],
  ],
  ['a loan', sale({ has_loan: true }), ['دارای وام: دارد']],
  ['an unknown deed', estate({ document_type: { id: 99, title: 'none' } }), ['نوع سند ملک: ...']],
  [
    'goodwill and ownership in one line',
    estate({ commercial: { is_goodwill: true, is_ownership: true } }),
    ['نوع ملکیت: سرقفلی مالکیت '],
  ],
  ['neither of them', estate({ commercial: { is_goodwill: false, is_ownership: null } }), []],
  [
    'measures',
    estate({ land_ownership_area: 40, width: 12.6, land_area: 1250, street_width: 8, height: 3 }),
    [
      'مقدار قدرالسهم (متر): 40 \u200cمتر مربع\u200c ',
      'عرض ملک: 13 متر ',
      'مساحت زمین (مترمربع): 1,250 متر مربع ',
      'عرض گذر (متر): 8 متر ',
      'ارتفاع سقف: 3 متر ',
    ],
  ],
  [
    'pets',
    home('rent', {
      allowed_pets: [
        { id: 1, title: 'bird' },
        { id: 3, title: 'cat' },
      ],
    }),
    ['امکان نگهداری حیوان خانگی: پرنده, گربه'],
  ],
  ['no owners, which is a number', estate({ number_of_owners: 0 }), ['تعداد مالکین: 0']],
  [
    'what may be converted',
    rent({ is_convertible_to_rent: true, is_convertible_to_mortgage: true }),
    ['قابل تبدیل به اجاره: بله', 'قابل تبدیل به رهن: بله'],
  ],
  ['a large charge', rent({ charge: 2_500_000 }), ['شارژ ماهانه: 2.5 میلیون تومان ']],
  ['a small charge', rent({ charge: 800 }), ['شارژ ماهانه: 800تومان ']],
  [
    'a factory',
    estate({ factory: { has_factory_building: true, number_of_ceiling_areas: 0, ceiling_area: null } }),
    ['تعداد فضای مسقف سوله: 0', 'ساختمان اداری: دارد'],
  ],
  ['a garden', estate({ garden: { has_garden_building: true } }), ['ساختما در باغ: دارد']],
  [
    'a building site, its day in two digits',
    presale({ progress_percentage: 35, ownership_percentage: 2.5, delivery_date: '2024-03-20' }),
    ['پیشرفت ساخت و ساز: 35%', 'تعداد دانگ قابل فروش: 2.5', 'زمان تحویل: 1403/01/01'],
  ],
  ['how many may live there', rent({ max_number_of_residents: 4 }), ['تعداد نفرات مجاز برای اجاره: 4 نفر ']],
  [
    'terms that are not those of its type',
    home('construction_contribution', { sale: { is_furnished: true } as SaleTerms }),
    [],
  ],
])('tells %s', (_, advertisement, lines) => {
  // Comparing whole arrays also fixes the order, as in the loan and building site rows, and proves
  // that a false or null flag leaves no line.
  expect(detailLines(advertisement)).toEqual(lines);
});
