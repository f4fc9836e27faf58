import { dealOf, type Parts } from '../record/parts';

const isPositive = (value: number | null | undefined) => (value ?? 0) > 0;

/** Whether every starred field holds a value. A rent may be 0, a deposit may not. */
export function canContinue(record: Parts): boolean {
  if (!isPositive(record.estate.area)) return false;
  const { total_price, price_per_meter, mortgage_fee, rent_fee } = dealOf(record);
  switch (record.advertisement.advertisement_type_id) {
    case 1:
    case 3:
      return isPositive(total_price) && isPositive(price_per_meter);
    case 2:
      return isPositive(mortgage_fee) && rent_fee != null && rent_fee >= 0;
    case 4:
      return true;
    default:
      return false;
  }
}
