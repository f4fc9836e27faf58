/*
 * A text field whose amount lives in the store, not in the component. Each edit is reduced by
 * `digitsOf` and dispatched, and the new amount comes back through the selector and is shown with
 * separators. An empty string means that nothing is entered, which hides the unit and keeps the
 * muted look.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TextBox } from '../../kit/fields/text/TextBox';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { digitsOf } from '../../rules/digits';
import { priceSeparator } from '../../rules/prices';
import { createChangeRechargeBalanceAction } from '../actions';
import { tones } from '../look';

/**
 * Also serves as the accessible name, which remains when an amount hides the placeholder.
 */
const PLACEHOLDER = 'مبلغ مورد نظر خود را به تومان وارد کنید';

/** The amount of a top-up, in whole toman. */
export function InputComponent() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const amount = useAppSelector((state) => state.payment.recharge_balance_value);

  // `text` is the field's whole content, including the separators that `priceSeparator` put there,
  // so it can't be stored as it is. A refused text dispatches nothing, and the field keeps the
  // previous amount.
  const edit = (text: string) => {
    // The whole text is refused: if only the point were removed, a pasted "1000.5" would become 10005.
    if (/[.٫/]/.test(text)) return;
    dispatch(createChangeRechargeBalanceAction(digitsOf(text)));
  };

  // The field leaves 70 points of the screen's width free, up to a limit: 290 wide on a screen of
  // 360, and 350 from 420 on.
  return (
    <View style={[styles.field, { width: Math.min(width - 70, 350) }]}>
      <TextBox
        aria-label={PLACEHOLDER}
        value={priceSeparator(amount, false)}
        onChangeText={edit}
        keyboardType="numeric"
        placeholder={PLACEHOLDER}
        placeholderTextColor={tones.muted}
        style={[styles.input, amount !== '' && styles.filled]}
      />
      {amount !== '' && (
        <View style={styles.end}>
          <PersianTextRegularComponent style={styles.unit}>تومان</PersianTextRegularComponent>
        </View>
      )}
    </View>
  );
}

/**
 * `filled` is listed after `input` and so overrides it. Its wider padding keeps the digits clear
 * of the unit, which lies over the field and lets touches through.
 */
const styles = StyleSheet.create({
  field: { marginTop: 30, justifyContent: 'center' },
  input: {
    height: 58,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 29,
    borderColor: tones.muted,
    fontSize: 13,
    textAlign: 'center',
    color: colors.green,
  },
  filled: { paddingHorizontal: 50, borderColor: colors.green, fontSize: 18 },
  end: { position: 'absolute', left: 15, pointerEvents: 'none' },
  unit: { fontSize: 13, color: colors.green },
});
