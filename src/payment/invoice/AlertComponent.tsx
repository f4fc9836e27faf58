/*
 * Derives one bar from the invoice and the last stored error: red for a code that failed, blue for
 * a discount that was granted, or nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { StoredError } from '../../core/http/errors';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { inToman, tones } from '../look';
import type { Invoice } from '../types';

/**
 * A minimum: a text that wraps makes the bar taller.
 */
export const ALERT_HEIGHT = 42;

/** The result of applying a discount code. Other failures are shown only in the global message. */
export function AlertComponent({ invoice, error }: { invoice: Invoice; error: StoredError }) {
  // The failure wins over an earlier discount that is still on the invoice. Once the invoice is no
  // longer 'init', the error is ignored.
  const hasCodeFailed = invoice.status === 'init' && !!error.url?.endsWith('/discount');
  // Written as a negated comparison, so that a missing discount hides the bar just as 0 does.
  if (!hasCodeFailed && !(invoice.gift_discount > 0)) return null;
  const refusal = error.statusCode === 422 ? 'کد تخفیف وارد شده معتبر نمی باشد' : 'کد هدیه را بررسی کنید';
  return (
    <View style={[styles.bar, { backgroundColor: hasCodeFailed ? tones.failed : colors.blue }]}>
      <Text.Small role="alert" color={colors.white}>
        {hasCodeFailed ? refusal : `مبلغ ${inToman(invoice.gift_discount)} از فاکتور شما کسر گردید`}
      </Text.Small>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: ALERT_HEIGHT, justifyContent: 'center' },
});
