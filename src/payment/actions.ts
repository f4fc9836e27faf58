import { createNavigate } from '../core/navigation/actions';
import { dataAction } from '../core/store/actions';
import type { Thunk } from '../core/store/store';
import type { PaymentBranch } from './reducer';

export const SET_PAYMENT_TYPE = 'PAYMENT_SET_PAYMENT_TYPE';
export const SET_UPGRADING_ID = 'PAYMENT_SET_UPGRADING_ID';

export const setPaymentType = dataAction<PaymentBranch['payment_type']>(SET_PAYMENT_TYPE);
export const setUpgradingId = dataAction<PaymentBranch['upgrading_id']>(SET_UPGRADING_ID);

/** Opens a payment screen for what is to be upgraded. */
export const paymentNavigateByType =
  (type: PaymentBranch['payment_type'], id: PaymentBranch['upgrading_id'], routeName: 'Packages'): Thunk =>
  (dispatch) => {
    dispatch(setPaymentType(type));
    dispatch(setUpgradingId(id));
    dispatch(createNavigate(routeName));
  };
