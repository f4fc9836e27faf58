/*
 * Puts the invoice screen together from the payment branch of the store. Until there is an invoice
 * it shows a spinner or a retry notice; after that the parts get the invoice and one common lock,
 * and their changes return through the store. The gateway's question and the loader lie beside the
 * frame, not in its scrolled content.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ListNotice } from '../../kit/lists/ListNotice';
import { ScrollView } from '../../kit/lists/ScrollView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { InterfaceDictionary } from '../../reference/dictionary';
import { UnopenedPageQuestion } from '../gateway/UnopenedPageQuestion';
import { PaymentScreen } from '../PaymentScreen';
import { isInvoiceBusy, periodsOf } from '../reducer';
import { storeInvoiceRequest } from '../requests';
import { Spinner } from '../Spinner';
import { usePurchaseReplaced } from '../usePurchaseReplaced';
import { AlertComponent } from './AlertComponent';
import { GiftCodeComponent } from './GiftCodeComponent';
import { InvoiceFoot } from './InvoiceFoot';
import { PlanBand } from './PlanBand';
import { PriceLines } from './PriceLines';
import { invoiceParts } from './parts';
import { UserBalanceButtonComponent } from './UserBalanceButtonComponent';

/** The invoice of the chosen package, for all four subjects. Every amount on it comes from the server. */
export default function AgentInvoice() {
  const dispatch = useAppDispatch();
  // The whole branch is selected, because `periodsOf` and `isInvoiceBusy` both work on it.
  const payment = useAppSelector((state) => state.payment);
  usePurchaseReplaced(() => dispatch(createNavigationGoBack()));

  const { payment_type, invoice, invoicedPackageId: package_id, isFetching, error } = payment;
  // Without a subject there are no texts to look up. A fetch brings the spinner only while there
  // is no invoice, so an invoice already on screen isn't taken away by a later call.
  if (!payment_type || (!invoice && isFetching)) return <Spinner />;
  const { title, top, bottom } = invoiceParts[payment_type];
  if (!invoice) {
    // With a known package the invoice is requested again. Without one there is nothing to ask
    // for, so the button leads back.
    const retry = () => dispatch(package_id ? storeInvoiceRequest({ package_id }) : createNavigationGoBack());
    return (
      <PaymentScreen title={title} isStep>
        <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={retry} />
      </PaymentScreen>
    );
  }

  // Undefined if no period has this index. The plan and the price lines are then left out, while
  // the discount code, the balance and the foot still work from the invoice.
  const bought = periodsOf(payment)[payment.package_index];
  const isBusy = isInvoiceBusy(payment);
  // The full-screen loader blocks touches, but a keyboard can still reach the controls.
  const isLocked = isBusy || invoice.status !== 'init';
  return (
    <>
      <PaymentScreen title={title} isStep>
        <View style={styles.content}>
          <ScrollView>
            {bought && <PlanBand part={top} bought={bought} isLocked={isLocked} />}
            <GiftCodeComponent invoice={invoice} isLocked={isLocked} />
            <UserBalanceButtonComponent invoice={invoice} isLocked={isLocked} />
            {bought && <PriceLines part={bottom} bought={bought} invoice={invoice} />}
          </ScrollView>
          <AlertComponent invoice={invoice} error={error} />
        </View>
        <InvoiceFoot invoice={invoice} />
      </PaymentScreen>
      <UnopenedPageQuestion />
      <FullScreenLoaderComponent isVisible={isBusy} />
    </>
  );
}

/**
 * The alert's bar is positioned absolutely within this box, so it lies over the top of the
 * scrolled content, below the title bar, and moves nothing when it appears.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
