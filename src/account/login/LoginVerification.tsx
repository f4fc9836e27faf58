/*
 * Joins the shared code screen to the sign-in requests: the number from the route goes out with
 * the typed code, and again when another code is asked for.
 */
import { useRoute } from '../../core/navigation/screen';
import { SignInCodeScreen } from '../code/SignInCodeScreen';
import {
  explainSignIn,
  loginVerificationWithPhoneNumberRequest,
  resendOneTimePasswordTokenWithPhoneNumberRequest,
} from './requests';

/** Asks for the code that is used instead of a password. */
export default function LoginVerification() {
  // Fails if the screen is opened without params.
  const username = useRoute<'LoginVerification'>().params!.signUpMode.value;
  return (
    <SignInCodeScreen
      phoneNumber={username}
      verify={(password) => loginVerificationWithPhoneNumberRequest({ username, password })}
      explain={explainSignIn}
      resend={() => resendOneTimePasswordTokenWithPhoneNumberRequest(username)}
    />
  );
}
