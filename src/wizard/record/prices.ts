import type { Thunk } from '../../core/store/store';
import type { Bool, Num } from '../../reference/values';
import {
  createAreaAction,
  createChangeHasLoanAction,
  createChangeLoanAmountAction,
  createPricePerMeterAction,
  createTotalPriceAction,
} from './changes';
import { dealOf, type Parts, type TypedNumber } from './parts';

const pricePerMeter = (total: Num, area: number) => Math.trunc((total ?? 0) / area);

/** The terms with the price per metre, calculated from their total if they have one. */
export const withPricePerMeter = <Terms extends object>(terms: Terms & { total_price?: Num }, area?: Num): Terms =>
  area && terms.total_price != null ? { ...terms, price_per_meter: pricePerMeter(terms.total_price, area) } : terms;

/**
 * Changes the area, and with it the total price or, when there is only a total, the price per metre.
 *
 * `before` is the record before the user began to type. Without it, the "8" of "85" would set a price per metre, and
 * the "5" would then multiply the total. An empty area restores both prices from that record.
 */
export const createChangeAreaAction =
  (area: Num, before?: Parts): Thunk =>
  (dispatch, getState) => {
    const record = before ?? getState().advertisement.store;
    const { price_per_meter: perMeter = null, total_price: total = null } = dealOf(record);
    dispatch(createAreaAction(area));
    if (total === null && perMeter === null) return;
    if (!area) {
      dispatch(createPricePerMeterAction(perMeter));
      dispatch(createTotalPriceAction(total));
    } else if (perMeter === null || (perMeter === 0 && total)) {
      // An emptied total leaves a price per metre of 0, which must not overwrite a total that was typed later.
      dispatch(createPricePerMeterAction(pricePerMeter(total, area)));
    } else {
      // The price per metre was rounded down, so the same area would not give the same total again.
      const isAsBefore = record.estate.area ? record.estate.area === area : pricePerMeter(total, area) === perMeter;
      dispatch(createTotalPriceAction(isAsBefore && total !== null ? total : area * perMeter));
    }
  };

export const changePricePerMeter =
  (price: Num): Thunk =>
  (dispatch, getState) => {
    dispatch(createPricePerMeterAction(price));
    const { area } = getState().advertisement.store.estate;
    if (area) dispatch(createTotalPriceAction(area * (price ?? 0)));
  };

export const changeTotalPrice =
  (total: Num): Thunk =>
  (dispatch, getState) => {
    dispatch(createTotalPriceAction(total));
    const { area } = getState().advertisement.store.estate;
    if (area) dispatch(createPricePerMeterAction(pricePerMeter(total, area)));
  };

export const changeHasLoan =
  (hasLoan: Bool): Thunk =>
  (dispatch) => {
    dispatch(createChangeHasLoanAction(hasLoan));
    if (!hasLoan) dispatch(createChangeLoanAmountAction(null));
  };

export const changeLoanAmount =
  (amount: TypedNumber): Thunk =>
  (dispatch) => {
    dispatch(createChangeLoanAmountAction(amount));
    dispatch(createChangeHasLoanAction(amount !== null && amount !== ''));
  };
