import { useAppSelector } from '../../core/store/store';
import { HistoryScreen } from './HistoryScreen';
import { PurchaseHistory } from './PurchaseHistory';
import { indexUserInvoicesAction } from './requests';

/** The packages that the user has bought or begun to buy. */
export default function Invoices() {
  const { invoices, ...call } = useAppSelector((state) => state.auth.userInvoices);
  return (
    <HistoryScreen
      {...call}
      title="سابقه خرید"
      rows={invoices?.data}
      request={indexUserInvoicesAction}
      Card={PurchaseHistory}
    />
  );
}
