/*
 * Asks for the code sent to a new mobile number, and hands the number back with the code.
 */
import { useRoute } from '../../core/navigation/screen';
import { CredentialCodeScreen } from './CredentialCodeScreen';
import { changePhoneNumberRequest, verifyChangePhoneNumberRequest } from './requests';
import { ChangePhoneNumberDictionary as texts } from './texts';

export default function VerifyUpdatePhoneNumber() {
  // The screen cannot open without params. A null `navigation_key` is allowed: success then leads
  // to the home tabs instead of closing the form.
  const { phone_number, navigation_key } = useRoute<'VerifyUpdatePhoneNumber'>().params!;
  return (
    <CredentialCodeScreen
      instruction={texts.enter_token}
      changeText={texts.change_phone}
      sentTo={phone_number}
      buttonText={texts.verify_phone_number}
      wrongText={texts.invalid_token}
      verify={(token) => verifyChangePhoneNumberRequest({ token, _phone_number: phone_number }, navigation_key)}
      resend={() => changePhoneNumberRequest({ new_phone_number: phone_number }, false)}
    />
  );
}
