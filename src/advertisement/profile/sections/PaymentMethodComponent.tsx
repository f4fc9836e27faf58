/*
 * Shows the instalment terms of an advertisement in a titled card.
 */
import { StyleSheet } from 'react-native';
import { SectionCard } from '../../../kit/layout/SectionCard';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { termsOf } from '../../details/terms';
import type { SectionProps } from './sections';

/** Not shown for advertisement types without terms, which can't be paid in instalments. */
export function PaymentMethodComponent({ advertisement }: SectionProps) {
  const terms = termsOf(advertisement);
  // Two kinds of absence differ here: without terms the whole card is left out, while terms with
  // an empty payment_method still give a card, which is marked as empty.
  return terms ? (
    <SectionCard
      title="شرایط فروش قسطی"
      emptyText="شرایط فروش قسطی برای این ملک ثبت نشده است."
      isEmpty={!terms.payment_method}
    >
      <PersianTextRegularComponent style={styles.text}>{terms.payment_method}</PersianTextRegularComponent>
    </SectionCard>
  ) : null;
}

const styles = StyleSheet.create({ text: { fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.dark } });
