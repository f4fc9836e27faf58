/*
 * Shows the instalment terms of a home in a titled card. `termsOf` decides whether there is a card
 * at all, and the text of `payment_method` decides what the card gets to show.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { PersianTextRegularComponent } from '../../kit/texts';
import { termsOf } from '../details/terms';
import { SectionCard } from './SectionCard';
import type { SectionProps } from './sections';

/** Only what has terms can be paid in instalments. */
export function PaymentMethodComponent({ advertisement }: SectionProps) {
  const terms = termsOf(advertisement);
  // Two cases differ here: without terms the section renders nothing, while terms with an empty
  // `payment_method` keep the card and mark it as empty.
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
