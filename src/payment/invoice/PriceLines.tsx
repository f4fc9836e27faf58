/*
 * Lists the price of the package, one row for each discount of the part, and the amount to pay.
 * The part decides which discounts appear and in what order, while the invoice supplies their
 * amounts. The total is read from the invoice and not added up from the rows.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import type { Rial } from '../../reference/values';
import { inToman, tones } from '../look';
import type { Invoice, Package } from '../types';
import { type BottomPart, discountLabels } from './parts';

/**
 * A plain function, not a component, so the key ends up on the element that the list below
 * returns. The label is that key and must therefore be unique within a part's discounts.
 */
const line = (label: string, amount: Rial, color: string) => (
  <View key={label} style={styles.line}>
    <Text.Small color={color} textAlign="right" style={styles.label}>
      {label}
    </Text.Small>
    <Text.Small color={color}>{inToman(amount)}</Text.Small>
  </View>
);

/** The package's price, the discounts and the amount to pay. */
export function PriceLines({ part, bought, invoice }: { part: BottomPart; bought: Package; invoice: Invoice }) {
  // A discount that the part lists gets its row even when its amount is zero.
  return (
    <View style={styles.lines}>
      {line(part.describe(bought), bought.price, colors.blue)}
      {part.discounts.map((discount) => line(discountLabels[discount], invoice[discount], colors.dark))}
      <View style={[styles.line, styles.total]}>
        <View style={styles.label}>
          <Text.Normal color={colors.green} textAlign="right">
            مبلغ قابل پرداخت
          </Text.Normal>
          <Text.ExtraSmall textAlign="right">(با مالیات بر ارزش افزوده)</Text.ExtraSmall>
        </View>
        <Text.Large color={colors.green}>{inToman(invoice.payable_price)}</Text.Large>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { padding: 20, gap: 4, borderTopWidth: 1, borderTopColor: tones.rule },
  line: { flexDirection: 'row-reverse', alignItems: 'center' },
  label: { flex: 1 },
  total: { marginTop: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: tones.rule },
});
