import { LOGOUT_SUCCESS } from '../core/accountTypes';
import { noError, type StoredError } from '../core/errors';
import type { Action } from '../core/store';
import type { Num, Str, Tier } from '../reference/values';
import { SET_PAYMENT_TYPE, SET_UPGRADING_ID } from './actions';
import type { Invoice, Package } from './types';

export interface PaymentBranch {
  packages: Package[] | null;
  invoice: Invoice | null;
  /** Which of the periods of the chosen tier the invoice shows. */
  package_index: number;
  isFetching: boolean;
  error: StoredError;
  payment_type: 'advertisement' | 'agent' | 'agency' | 'request' | null;
  upgrading_id: Num;
  package_title: Tier | null;
  giftCodeText: Str;
  /** In toman, as it was typed. */
  recharge_balance_value: string;
}

const initialState: PaymentBranch = {
  packages: null,
  invoice: null,
  package_index: 0,
  isFetching: false,
  error: noError,
  payment_type: null,
  upgrading_id: null,
  package_title: null,
  giftCodeText: null,
  recharge_balance_value: '',
};

export function paymentReducer(branch: PaymentBranch = initialState, { type, data }: Action): PaymentBranch {
  switch (type) {
    case SET_PAYMENT_TYPE:
      return { ...branch, payment_type: data };
    case SET_UPGRADING_ID:
      return { ...branch, upgrading_id: data };
    case LOGOUT_SUCCESS:
      return initialState;
    default:
      return branch;
  }
}
