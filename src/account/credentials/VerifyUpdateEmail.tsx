/*
 * Asks for the code sent to a new e-mail address. Verifying passes on the key of the form where
 * the change began; resending repeats the change request with `false`, so no second code screen
 * opens.
 */
import { useRoute } from '../../core/navigation/screen';
import { CredentialCodeScreen } from './CredentialCodeScreen';
import { changeEmailRequest, verifyChangeEmailRequest } from './requests';
import { ChangeEmailDictionary as texts } from './texts';

export default function VerifyUpdateEmail() {
  const { email, navigation_key } = useRoute<'VerifyUpdateEmail'>().params!;
  return (
    <CredentialCodeScreen
      instruction={texts.enter_token}
      changeText={texts.change_email}
      sentTo={email}
      buttonText={texts.verify_email}
      verify={(token) => verifyChangeEmailRequest({ token, _email: email }, navigation_key)}
      resend={() => changeEmailRequest({ new_email: email }, false)}
    />
  );
}
