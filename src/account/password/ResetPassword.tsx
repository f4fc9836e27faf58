/*
 * Collects a code and a new password and sends both in one request. PasswordForm holds the
 * password and asks findFault about the code first, so a bad code is reported before a short
 * password. After a refusal, explain puts the same complaint on the code field if the server named
 * the token.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useRoute } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { TextInputFieldComponent } from '../../kit/fields/text/TextInputFieldComponent';
import { PasswordForm } from './PasswordForm';
import { resetPasswordRequest } from './requests';
import { ForgotPasswordDictionary as texts } from './texts';

/** Sets a new password with the code that was sent for it. */
export default function ResetPassword() {
  const dispatch = useAppDispatch();
  // The screen cannot work without its params: forgotPasswordRequest opens it with the phone
  // number to show and the key to close from.
  const { phone_number, navigation_key } = useRoute<'ResetPassword'>().params!;
  const [code, setCode] = useState('');
  const codeField = useRef<TextInput>(null);
  // The trimmed code is both checked and sent, so four digits and a blank count as four and are
  // refused.
  const token = code.trim();
  const complain = () => {
    codeField.current?.focus();
    return texts.invalid_token;
  };
  return (
    <PasswordForm
      title={texts.set_new_password}
      current={phone_number}
      buttonText={texts.change_password}
      field={{ titleText: texts.password, placeholder: texts.enter_ur_password }}
      findFault={() => (token.length < 5 ? complain() : undefined)}
      send={(password) => dispatch(resetPasswordRequest({ token, password }, navigation_key))}
      explain={({ fields }) => (fields.includes('token') ? complain() : undefined)}
      proof={(submit) => (
        <TextInputFieldComponent
          ref={codeField}
          titleText={texts.token}
          placeholder="# # # # #"
          keyboardType="numeric"
          autoComplete="one-time-code"
          maxLength={5}
          autoFocus
          blurOnSubmit={false}
          onChange={(text) => setCode(String(text))}
          onSubmitEditing={submit}
        />
      )}
    />
  );
}
