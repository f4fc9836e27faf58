/*
 * Renders the row with the checkbox for paying from the user's balance. The tick comes from the
 * invoice and the amount from the signed-in user, two records that are fetched separately and can
 * differ for a while. A press asks for the opposite of what the invoice says now.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { wholeAmounts } from '../../kit/text/wholeAmounts';
import { colors } from '../../kit/theme/colors';
import { inToman } from '../look';
import { updateInvoiceRequest } from '../requests';
import { type RowProps, rowStyle } from './row';

/** Chooses whether to pay from the balance. It is ticked when the server's invoice says so, not at the press. */
export function UserBalanceButtonComponent({ invoice, isLocked }: RowProps) {
  const dispatch = useAppDispatch();
  // Undefined without a user, which hides the amount. Zero is a known balance and is shown.
  const balance = useAppSelector((state) => state.auth.user?.balance);
  const isUsed = !!invoice.use_balance;
  // An empty balance can't be ticked, but a ticked one can still be unticked. Otherwise a user
  // whose balance was spent elsewhere could not take it off the invoice.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isUsed}
      disabled={isLocked || (!balance && !isUsed)}
      ignoresDoubleTap
      style={rowStyle}
      onPress={() => dispatch(updateInvoiceRequest({ should_use_balance: !isUsed }))}
    >
      <View style={[styles.mark, isUsed && styles.marked]}>
        {isUsed && <IconComponent name="tick" size={12} color={colors.white} />}
      </View>
      <Text.Small style={styles.label}>استفاده از اعتبار من</Text.Small>
      {balance !== undefined && <Text.Small style={styles.balance}>{wholeAmounts(`(${inToman(balance)})`)}</Text.Small>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  marked: { backgroundColor: colors.blue },
  label: { flexShrink: 1, fontSize: 13, textAlign: 'right' },
  balance: { margin: 0, fontSize: 11 },
});
