import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { readTyped } from '../../kit/fields/text/typedValue';
import { useGroupedCaret } from '../../kit/fields/text/useGroupedCaret';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { priceSeparator } from '../../rules/prices';
import { createChangeRechargeBalanceAction } from '../actions';
import { tones } from '../look';

const PLACEHOLDER = 'مبلغ مورد نظر خود را به تومان وارد کنید';

/** The amount of a top-up, in whole toman. */
export function InputComponent() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const amount = useAppSelector((state) => state.payment.recharge_balance_value);
  const grouped = priceSeparator(amount, false);
  const caret = useGroupedCaret(grouped, true);

  const edit = (text: string) => {
    const digits = String(readTyped(text, { isMoney: true })).trim();
    // Refused whole: without its point, a pasted "1000.5" would be ten times the amount.
    if (/\D/.test(digits)) return;
    caret.remember();
    dispatch(createChangeRechargeBalanceAction(digits));
  };

  return (
    <View style={[styles.field, { width: Math.min(width - 70, 350) }]}>
      <TextInput
        ref={caret.input}
        aria-label={PLACEHOLDER}
        value={grouped}
        onChangeText={edit}
        keyboardType="numeric"
        placeholder={PLACEHOLDER}
        placeholderTextColor={tones.muted}
        underlineColorAndroid="transparent"
        style={[styles.input, amount !== '' && styles.filled]}
      />
      {amount !== '' && <PersianTextRegularComponent style={styles.unit}>تومان</PersianTextRegularComponent>}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 30, justifyContent: 'center' },
  input: {
    height: 58,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 29,
    borderColor: tones.muted,
    fontFamily: 'IRANSansMobileFaNum',
    fontSize: 13,
    textAlign: 'center',
    color: colors.green,
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
  filled: { paddingHorizontal: 50, borderColor: colors.green, fontSize: 18 },
  unit: { position: 'absolute', left: 15, fontSize: 13, color: colors.green, pointerEvents: 'none' },
});
