/*
 * Renders the invoice row in which a discount code is typed, applied and taken off. The text lives
 * in the store and not in the component, so every keystroke is dispatched and the request gets the
 * code from there. Whether the button applies or discards follows from the invoice, so its label,
 * colour and request change together once the invoice changes.
 */
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Button } from '../../kit/buttons/Button';
import { TextBox } from '../../kit/fields/text/TextBox';
import { gift } from '../../kit/pictures/drawings';
import { colors } from '../../kit/theme/colors';
import { createChangeGiftCodeTextAction } from '../actions';
import { applyDiscountRequest, discardDiscountRequest } from '../requests';
import { type RowProps, rowStyle } from './row';

const PLACEHOLDER = 'کد تخفیف خود را وارد کنید';

/** Puts a discount code on the invoice, or takes it off. */
export function GiftCodeComponent({ invoice, isLocked }: RowProps) {
  const dispatch = useAppDispatch();
  const code = useAppSelector((state) => state.payment.giftCodeText);
  // Decided by the invoice's own discount and not by the typed text, which may be a code that
  // hasn't been applied.
  const isApplied = !!invoice.discount?.code;
  const color = isApplied ? colors.dark : colors.blue;
  // Serves the button and the keyboard's submit key. The key is connected only while no code is
  // applied and the row is unlocked, since it would otherwise discard the code that is in use.
  const submit = () => {
    Keyboard.dismiss();
    dispatch(isApplied ? discardDiscountRequest() : applyDiscountRequest({ code }));
  };
  return (
    <View style={rowStyle}>
      <Image source={gift} style={styles.gift} />
      <TextBox
        aria-label={PLACEHOLDER}
        value={code ?? ''}
        onChangeText={(text) => dispatch(createChangeGiftCodeTextAction(text))}
        onSubmitEditing={isApplied || isLocked ? undefined : submit}
        readOnly={invoice.status !== 'init'}
        maxLength={100}
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={PLACEHOLDER}
        placeholderTextColor={colors.dark}
        containerStyle={styles.field}
        style={styles.input}
      />
      {invoice.status === 'init' && (
        <Button.BadgeButton
          text={isApplied ? 'لغو' : 'ثبت'}
          color={color}
          disabled={isLocked}
          ignoresDoubleTap
          hitSlop={8}
          style={[styles.button, { borderColor: color }]}
          onPress={submit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gift: { width: 22, height: 22 },
  field: { flex: 1, alignSelf: 'stretch' },
  input: { fontSize: 13, textAlign: 'right', color: colors.black },
  button: { width: 64, borderWidth: 1 },
});
