import { useRoute } from '../../core/screen';
import { SignInCodeScreen } from '../code/SignInCodeScreen';
import { loginVerificationWithPhoneNumberRequest, resendOneTimePasswordTokenWithPhoneNumberRequest } from './requests';

/** The code that stands for a password. */
export default function LoginVerification() {
  const username = useRoute<'LoginVerification'>().params!.signUpMode.value;
  return (
    <SignInCodeScreen
      phoneNumber={username}
      verify={(password) => loginVerificationWithPhoneNumberRequest({ username, password })}
      resend={() => resendOneTimePasswordTokenWithPhoneNumberRequest(username)}
    />
  );
}
