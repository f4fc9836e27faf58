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

/** The terms with the price of a metre that follows from their total, if they have one. */
export const withPricePerMeter = <Terms extends object>(terms: Terms & { total_price?: Num }, area?: Num): Terms =>
  area && terms.total_price != null ? { ...terms, price_per_meter: pricePerMeter(terms.total_price, area) } : terms;

/**
 * Changes the area, and with it the total price or, when there is only a total, the price of a metre.
 *
 * `before` is the record as it stood when the typing began. Without it the "8" of "85" would fix a price per metre,
 * and the "5" would multiply the total. An emptied area leaves both prices as they stood then.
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
      // A price of 0 is what an emptied total leaves behind: it must not wipe a total that was typed since.
      dispatch(createPricePerMeterAction(pricePerMeter(total, area)));
    } else {
      // The price of a metre may be cut off, so the same area would not give the same total again.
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
