/*
 * Asks for the code sent to the new number, and hands the shared code screen the two requests it
 * needs, to verify and to resend.
 */
import { useRoute } from '../../core/navigation/screen';
import { SignInCodeScreen } from '../code/SignInCodeScreen';
import { LoginDictionary } from '../entry/texts';
import { resendVerificationTokenWithPhoneNumberRequest, verificationWithPhoneNumberRequest } from './requests';

/** The code that confirms a new account. */
export default function ValidationSignInSignUp() {
  // The route must be opened with `signUpMode`, as the registration request does. Without params
  // this line throws.
  const phone_number = useRoute<'ValidationSignInSignUp'>().params!.signUpMode.value;
  return (
    <SignInCodeScreen
      phoneNumber={phone_number}
      verify={(token) => verificationWithPhoneNumberRequest({ phone_number, token })}
      resend={() => resendVerificationTokenWithPhoneNumberRequest(phone_number)}
      explain={({ fields }) => (fields.includes('phone_number') ? LoginDictionary.duplicate_phone_number : undefined)}
    />
  );
}
