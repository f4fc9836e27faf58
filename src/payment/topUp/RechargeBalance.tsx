/*
 * Shows the current balance, takes an amount and starts the payment for it. The amount isn't
 * handed from one component to another: `InputComponent` writes it to the payment branch, this
 * screen reads it there to decide whether the button works, and `rechargeBalanceRequest` is
 * dispatched without it.
 */
import { Image, StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ScrollView } from '../../kit/lists/ScrollView';
import { wallet } from '../../kit/pictures/drawings';
import { Text } from '../../kit/text/SizedText';
import { PayButton } from '../gateway/PayButton';
import { rechargeBalanceRequest } from '../gateway/requests';
import { UnopenedPageQuestion } from '../gateway/UnopenedPageQuestion';
import { inToman } from '../look';
import { PaymentScreen } from '../PaymentScreen';
import { InputComponent } from './InputComponent';

const LEAST_TOMAN = 1000;

/** Adds credit to the user's balance. */
export default function RechargeBalance() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.auth.user);
  // `isToppingUp` disables the button while a top-up is under way, so a second press can't start
  // another one.
  const { recharge_balance_value: typed, isToppingUp } = useAppSelector((state) => state.payment);
  // `typed` is text. `Number('')` is 0, so an empty field isn't enough either.
  const isEnough = Number(typed) >= LEAST_TOMAN;
  // The hint waits for input: an empty field only disables the button, "500" also shows the hint,
  // and "5000" enables the button. Until there is a user, the balance stays blank.
  return (
    <PaymentScreen title="افزایش اعتبار">
      <ScrollView contentContainerStyle={styles.column}>
        <Image source={wallet} style={styles.wallet} />
        <Text.Large style={styles.balance}>{user ? inToman(user.balance) : ''}</Text.Large>
        <Text.Small>(اعتبار فعلی)</Text.Small>
        <InputComponent />
      </ScrollView>
      <PayButton
        hint={typed && !isEnough ? 'مبلغ شارژ, باید بیش تر از ۱۰۰۰ تومان باشد' : undefined}
        isEnabled={isEnough && !isToppingUp}
        isBusy={isToppingUp}
        onPress={() => dispatch(rechargeBalanceRequest())}
      />
      <UnopenedPageQuestion />
    </PaymentScreen>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingVertical: 30 },
  wallet: { width: 180, height: 130 },
  balance: { marginTop: 20, fontSize: 22 },
});
