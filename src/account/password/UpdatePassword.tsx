/*
 * Serves two cases with one form, chosen by whether the account already has a password. If it has,
 * the current password is asked for, checked before the new one and sent along with it; if not,
 * that field is left out and only the new password goes to the server. Status 422 is then read as
 * a wrong current password.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { PasswordInputComponent } from '../forms/PasswordInputComponent';
import { isPasswordLongEnough } from '../forms/rules';
import { PasswordForm } from './PasswordForm';
import { changePasswordRequest, setPasswordRequest } from './requests';
import { short_password, UpdatePasswordDictionary as texts } from './texts';

/** Sets the account's first password, or changes it, for which the old one is needed. */
export default function UpdatePassword() {
  const dispatch = useAppDispatch();
  // Undefined without a user, which counts as having no password. The flag also decides which
  // field takes the focus on opening.
  const hasPassword = useAppSelector((state) => state.auth.user?.has_password);
  // Kept as typed and trimmed only on sending. PasswordForm trims the new password itself, before
  // it calls send.
  const [current, setCurrent] = useState('');
  const currentField = useRef<TextInput>(null);
  // Moves the focus to the field at fault and passes the text through, so it can stand directly in
  // findFault and explain.
  const complain = (text: string) => {
    currentField.current?.focus();
    return text;
  };
  return (
    <PasswordForm
      title={texts.change_password}
      iconName="arrow-left"
      iconPlace="left"
      buttonText={texts.change_password_label}
      field={{
        titleText: texts.new_password,
        placeholder: texts.enter_ur_new_password,
        isRequired: true,
        autoFocus: !hasPassword,
      }}
      findFault={() => (hasPassword && !isPasswordLongEnough(current) ? complain(short_password) : undefined)}
      send={(password) =>
        dispatch(
          hasPassword
            ? changePasswordRequest({ old_password: current.trim(), new_password: password })
            : setPasswordRequest(password),
        )
      }
      explain={({ status }) => (status === 422 ? complain(texts.wrong_current_password) : undefined)}
      proof={() =>
        hasPassword && (
          <PasswordInputComponent
            ref={currentField}
            titleText={texts.current_password}
            placeholder={texts.enter_ur_current_password}
            isRequired
            autoFocus
            blurOnSubmit={false}
            autoComplete="current-password"
            onChange={setCurrent}
          />
        )
      }
    />
  );
}
