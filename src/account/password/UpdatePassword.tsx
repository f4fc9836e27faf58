import { useState } from 'react';
import { useAppDispatch } from '../../core/store';
import { PasswordInputComponent } from '../forms/PasswordInputComponent';
import { useSignedInUser } from '../forms/useSignedInUser';
import { isPasswordLongEnough } from './length';
import { PasswordForm } from './PasswordForm';
import { changePasswordRequest, setPasswordRequest } from './requests';
import { short_password, UpdatePasswordDictionary as texts } from './texts';

/** Sets the account's first password, or changes it with the one before. */
export default function UpdatePassword() {
  const dispatch = useAppDispatch();
  const hasPassword = useSignedInUser()?.has_password;
  const [current, setCurrent] = useState('');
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
      findFault={() => (hasPassword && !isPasswordLongEnough(current) ? short_password : undefined)}
      send={(password) =>
        dispatch(
          hasPassword
            ? changePasswordRequest({ old_password: current.trim(), new_password: password })
            : setPasswordRequest(password),
        )
      }
      explain={({ status }) => (status === 422 ? texts.wrong_current_password : undefined)}
      proof={() =>
        hasPassword && (
          <PasswordInputComponent
            titleText={texts.current_password}
            placeholder={texts.enter_ur_current_password}
            isRequired
            autoFocus
            autoComplete="current-password"
            onChange={setCurrent}
          />
        )
      }
    />
  );
}
