import { createReducer } from '@reduxjs/toolkit';
import { noError, type StoredError } from '../core/http/errors';
import { signedOut } from '../core/session/actions';
import type { Num, Str, Tier } from '../reference/values';
import { setPaymentType, setUpgradingId } from './actions';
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

export const paymentReducer = createReducer(initialState, (on) => {
  on.addCase(setPaymentType, (branch, { data }) => ({ ...branch, payment_type: data }))
    .addCase(setUpgradingId, (branch, { data }) => ({ ...branch, upgrading_id: data }))
    .addCase(signedOut, () => initialState);
});
