import { useState } from 'react';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { EntryScreen } from '../entry/EntryScreen';
import { LargeButtonComponent } from '../entry/LargeButtonComponent';
import { OrDivider } from '../entry/OrDivider';
import { PhoneInput } from '../entry/PhoneInput';
import { LoginDictionary } from '../entry/texts';
import { isPhoneNumber } from '../forms/rules';
import { useAccountForm } from '../forms/useAccountForm';
import { ONE_TIME_PASSWORD_PATH, oneTimePasswordPhoneNumberRequest } from './requests';

/** Signing in starts here: with a code to the phone, or with the password. */
export default function LoginFirstStep() {
  const dispatch = useAppDispatch();
  const [phone, setPhone] = useState<string | null>(null);

  const { submit, field, message } = useAccountForm(
    () => {
      if (phone === null || !isPhoneNumber(phone)) return LoginDictionary.invalid_phone_number;
      dispatch(oneTimePasswordPhoneNumberRequest(phone));
    },
    ({ status, url }) =>
      status === 422 && url.endsWith(ONE_TIME_PASSWORD_PATH) ? LoginDictionary.invalid_phone_number : undefined,
  );

  return (
    <EntryScreen title={LoginDictionary.login}>
      <PhoneInput ref={field} value={phone} onChangeText={setPhone} autoFocus onSubmitEditing={submit} />
      <LargeButtonComponent onPress={submit}>{LoginDictionary.login_with_otp}</LargeButtonComponent>
      <OrDivider />
      <LargeButtonComponent isSecond onPress={() => dispatch(createNavigate('LoginSecondStep'))}>
        {LoginDictionary.login_with_password}
      </LargeButtonComponent>
      {message}
    </EntryScreen>
  );
}
