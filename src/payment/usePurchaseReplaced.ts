import { useState } from 'react';
import { useOnTopAgain } from '../core/navigation/screen';
import { useAppStore } from '../core/store/store';
import type { PaymentBranch } from './reducer';

/**
 * The store holds one purchase, and a push notification can open another one above this screen. When this screen is on
 * top again after that, the handler gets the store's branch as it was when the screen opened.
 */
export function usePurchaseReplaced(handler: (own: PaymentBranch) => void) {
  const { getState } = useAppStore();
  const [own] = useState(getState().payment);
  useOnTopAgain(() => {
    const { payment_type, upgrading_id } = getState().payment;
    if (payment_type !== own.payment_type || upgrading_id !== own.upgrading_id) handler(own);
  });
}
