/*
 * Renders the foot of the invoice in one of three forms, tried in this order: a closed status, a
 * button that reads the invoice again, and the pay button. The order matters, as a closed invoice
 * needs no check and one in doubt must not be paid.
 */
import { StyleSheet, View } from 'react-native';
import { useCall } from '../../core/http/useCall';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { IconComponent } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { PayButton } from '../gateway/PayButton';
import { isPayable, payInvoice } from '../gateway/requests';
import { tones } from '../look';
import { checkOpenInvoice } from '../outcome';
import type { Invoice } from '../types';

/**
 * Has no entry for the open status, which is handled before the lookup.
 */
const endings = {
  activated: { text: 'پرداخت شد', icon: 'tick', color: colors.green },
  canceled: { text: 'این فاکتور لغو شده است', icon: 'cancel', color: tones.failed },
} as const;

/** The pay button while the invoice is open, then its final status. */
export function InvoiceFoot({ invoice: { status } }: { invoice: Invoice }) {
  const dispatch = useAppDispatch();
  const payment = useAppSelector((state) => state.payment);
  const check = useCall();

  if (status !== 'init') {
    // A closed status without an entry is shown as canceled.
    const { text, icon, color } = endings[status] ?? endings.canceled;
    // The suffix 1F is an alpha of 31/255, about 12%, so the colour must be a six-digit hex value:
    // #EE4957 becomes #EE49571F.
    return (
      <View style={[styles.ending, { backgroundColor: `${color}1F` }]}>
        <IconComponent name={icon} size={18} color={color} />
        <Text.Normal role="status" color={color} fontWeight="bold">
          {text}
        </Text.Normal>
      </View>
    );
  }
  if (payment.isInvoiceInDoubt) {
    // This request was asked for by a press, so it isn't quiet, unlike the checks made on
    // returning to the app.
    return (
      <PayButton
        hint="بروزرسانی فاکتور"
        isEnabled={!check.isRunning}
        onPress={() => check.send(checkOpenInvoice({ isQuiet: false }))}
      />
    );
  }
  return <PayButton isEnabled={isPayable(payment)} onPress={() => dispatch(payInvoice())} />;
}

const styles = StyleSheet.create({
  ending: { height: 48, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
