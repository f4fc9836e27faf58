import { createNavigate } from '../core/navigation';
import type { Thunk } from '../core/store';
import type { PaymentBranch } from './reducer';

export const SET_PAYMENT_TYPE = 'PAYMENT_SET_PAYMENT_TYPE';
export const SET_UPGRADING_ID = 'PAYMENT_SET_UPGRADING_ID';

/** Opens a payment screen for what is to be upgraded. */
export const paymentNavigateByType =
  (type: PaymentBranch['payment_type'], id: PaymentBranch['upgrading_id'], routeName: 'Packages'): Thunk =>
  (dispatch) => {
    dispatch({ type: SET_PAYMENT_TYPE, data: type });
    dispatch({ type: SET_UPGRADING_ID, data: id });
    dispatch(createNavigate(routeName));
  };
