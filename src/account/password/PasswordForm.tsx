import { type ComponentProps, type ReactNode, useState } from 'react';
import type { Refusal } from '../../kit/forms/refusal';
import { AccountFormScreen } from '../forms/AccountFormScreen';
import { PasswordInputComponent } from '../forms/PasswordInputComponent';
import { isPasswordLongEnough } from '../forms/rules';
import { useAccountForm } from '../forms/useAccountForm';
import { short_password } from './texts';

interface PasswordFormProps extends Omit<ComponentProps<typeof AccountFormScreen>, 'onSubmit' | 'children'> {
  /** The field of the new password. */
  field: ComponentProps<typeof PasswordInputComponent>;
  /** The fields above it that prove that the user may change the password, and what is wrong with them. */
  proof: (submit: () => void) => ReactNode;
  findFault: () => string | undefined;
  send: (password: string) => void;
  explain: (refusal: Refusal) => string | undefined;
}

/** Asks for a new password for the account. */
export function PasswordForm({ field, proof, findFault, send, explain, ...screen }: PasswordFormProps) {
  const [password, setPassword] = useState('');
  const {
    submit,
    field: passwordField,
    message,
  } = useAccountForm(() => {
    const fault = findFault() ?? (isPasswordLongEnough(password) ? undefined : short_password);
    if (!fault) send(password.trim());
    return fault;
  }, explain);
  return (
    <>
      <AccountFormScreen {...screen} onSubmit={submit}>
        {proof(submit)}
        <PasswordInputComponent
          autoComplete="new-password"
          {...field}
          ref={passwordField}
          blurOnSubmit={false}
          onChange={setPassword}
          onSubmitEditing={submit}
        />
      </AccountFormScreen>
      {message}
    </>
  );
}
