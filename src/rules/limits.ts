import type { Num } from '../reference/values';

/** The highest values in advertisements and filters: in toman, square metres, years or characters. */
const advertisement = {
  max_area: 100_000,
  max_land_area: 100_000,
  max_land_ownership_area: 100_000,
  max_building_age: 30,
  max_price_per_meter: 1_000_000_000,
  max_total_price: 3_000_000_000_000,
  max_mortgage_fee: 100_000_000_000,
  max_rent_fee: 3_000_000_000,
  max_charge: 1_000_000_000,
  max_loan_amount: 10_000_000_000,
  max_length_description: 65_535,
  max_length_payment_method: 10_000,
} as const;

/** The colours are those of the stack screens; the explore screens colour the types by `getColorByAdvertisementType`. */
export const AdvertisementLimits = {
  ...advertisement,
  colors: {
    black: '#000',
    sale: '#7B67FF',
    presale: '#1FB6FF',
    rent: '#19B933',
    construction_contribution: '#FF3366',
  },
} as const;

export const values = {
  advertisement,
  ar: {
    /** The map circle turns with the compass once it has more headings than this. */
    calibrationArrayLength: 10,
    circleSize: 120,
  },
  /** The part of the screen's width that the columns of a chip grid can't use; the second is for grids in dialogs. */
  defaultSideMargin: 60,
  modalSideMargin: 100,
} as const;

/** A range as it is stored: a bound at 0 or at the limit is open. */
export const openBounds = (min: Num, max: Num, limit: number): { min: Num; max: Num } => ({
  min: min !== null && min <= 0 ? null : min,
  max: max !== null && max >= limit ? null : max,
});
