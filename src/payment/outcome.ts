import { refetchUser } from '../account/requests';
import { refreshShown } from '../advertisement/profile/requests';
import { refreshShownAgency } from '../agency/requests';
import type { Thunk } from '../core/store/store';
import { refreshRequest } from '../request/refresh';
import { invoiceChecked } from './actions';
import { indexUserInvoicesAction } from './history/requests';
import type { Invoice } from './types';

/** An agent is not among them: the user's own comes with the user. */
const refreshRecord: Partial<Record<Invoice['upgradeable_type'], (id: number) => Thunk<unknown>>> = {
  advertisement: refreshShown,
  agencies: refreshShownAgency,
  requests: refreshRequest,
};

/** Quietly fetches all that paying the invoice changes. */
export const refreshUpgraded =
  ({ upgradeable_type, upgradeable_id }: Invoice): Thunk =>
  (dispatch) => {
    dispatch(refetchUser());
    const refresh = refreshRecord[upgradeable_type];
    if (refresh) dispatch(refresh(upgradeable_id));
  };

/** Looks an invoice up in the history, as no call fetches a single one, and returns whether it is paid. */
export const checkInvoice =
  (id: number, { isQuiet = true } = {}): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const before = getState().payment.invoice;
    if ((await dispatch(indexUserInvoicesAction({ isQuiet }))) !== 'done') return false;
    const { auth, payment } = getState();
    const found = auth.userInvoices.invoices?.data.find((invoice) => invoice.id === id);
    if (!found) return false;
    // A change that was made meanwhile is newer than this answer; a closed invoice changes no more.
    const isNewest = found.status !== 'init' || (payment.invoice === before && !payment.isFetching);
    if (payment.invoice?.id === id && isNewest) dispatch(invoiceChecked(found));
    return found.status === 'activated';
  };

/** After a failed call: it may have arrived all the same, or have been refused because the invoice is paid already. */
export const checkOpenInvoice =
  (options?: { isQuiet: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { invoice } = getState().payment;
    if (invoice && (await dispatch(checkInvoice(invoice.id, options)))) dispatch(refreshUpgraded(invoice));
  };
