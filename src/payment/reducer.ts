import { LOGOUT_SUCCESS } from '../core/accountTypes';
import { noError, type StoredError } from '../core/errors';
import type { Action } from '../core/store';
import type { Num, Str, Tier } from '../reference/values';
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

export const paymentReducer = (branch: PaymentBranch = initialState, action: Action): PaymentBranch =>
  action.type === LOGOUT_SUCCESS ? initialState : branch;
