import { useAppSelector } from '../../core/store/store';
import { HistoryScreen } from './HistoryScreen';
import { userTransactionsAction } from './requests';
import { TransactionCard } from './TransactionCard';

/** What the user has paid through the gateway, and what was taken from the balance. */
export default function Transactions() {
  const { transactions, ...call } = useAppSelector((state) => state.auth.userTransactions);
  return (
    <HistoryScreen
      {...call}
      title="تراکنش ها"
      rows={transactions?.data}
      request={userTransactionsAction}
      Card={TransactionCard}
    />
  );
}
