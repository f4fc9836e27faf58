/*
 * Shows one transaction as an icon, an amount with details, and a status above the day. The status
 * picks colour, text and icon, while `is_positive` independently decides whether the amount counts
 * as taken from the balance. As in `PurchaseHistory`, the row around these parts belongs to
 * `HistoryScreen`.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { priceSeparator } from '../../rules/prices';
import { tones } from '../look';
import type { Transaction } from '../types';
import { DatedValue } from './DatedValue';

const statuses = {
  init: { color: tones.pending, text: 'درحال بررسی', icon: 'tick', size: 17 },
  success: { color: colors.green, text: 'تراکنش موفق', icon: 'tick', size: 17 },
  fail: { color: tones.failed, text: 'تراکنش ناموفق', icon: 'cancel', size: 15 },
} as const;

export function TransactionCard({
  data: { status, amount, is_positive, trace_number, created_at },
}: {
  data: Transaction;
}) {
  // A status that isn't listed is shown as pending.
  const { color, text, icon, size } = statuses[status] ?? statuses.init;
  // Only 1 is a payment through the bank; 0, 2 or a missing value is a deduction.
  const isDeduction = is_positive !== 1;
  // A deduction with trace number 7 gives '|' and '#7کاهش از اعتبار'; a bank payment without a
  // number gives just the bank's name. Empty parts are dropped, and the rest differ from each
  // other, so they can serve as keys.
  const details = [
    isDeduction ? '' : 'بانک پاسارگاد',
    trace_number ? '|' : '',
    `${trace_number ? `#${trace_number}` : ''}${isDeduction ? 'کاهش از اعتبار' : ''}`,
  ].filter(Boolean);
  return (
    <>
      <View style={[styles.circle, { backgroundColor: color }]}>
        <IconComponent name={icon} size={size} color={colors.white} />
      </View>
      <View style={styles.middle}>
        <Text.Small style={styles.amount}>{`${priceSeparator(amount)}${isDeduction ? '-' : ''} تومان `}</Text.Small>
        <View style={styles.details}>
          {details.map((detail) => (
            <Text.Small key={detail} style={styles.detail}>
              {detail}
            </Text.Small>
          ))}
        </View>
      </View>
      <DatedValue text={text} color={color} date={created_at} />
    </>
  );
}

const styles = StyleSheet.create({
  circle: { width: 35, height: 35, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1 },
  amount: { fontSize: 13, textAlign: 'right' },
  details: { flexDirection: 'row-reverse', flexWrap: 'wrap' },
  detail: { fontSize: 11 },
});
