import { type ComponentProps, type ReactNode, useState } from 'react';
import { FormScreen } from '../forms/FormScreen';
import { PasswordInputComponent } from '../forms/PasswordInputComponent';
import type { Refusal } from '../forms/refusal';
import { isPasswordLongEnough } from '../forms/rules';
import { useForm } from '../forms/useForm';
import { short_password } from './texts';

interface PasswordFormProps extends Omit<ComponentProps<typeof FormScreen>, 'onSubmit' | 'children'> {
  /** The field of the new password. */
  field: ComponentProps<typeof PasswordInputComponent>;
  /** What proves that the user may change it: fields above, and what is wrong with them. */
  proof: (submit: () => void) => ReactNode;
  findFault: () => string | undefined;
  send: (password: string) => void;
  explain: (refusal: Refusal) => string | undefined;
}

/** Takes a new password for the account. */
export function PasswordForm({ field, proof, findFault, send, explain, ...screen }: PasswordFormProps) {
  const [password, setPassword] = useState('');
  const {
    submit,
    field: passwordField,
    message,
  } = useForm(() => {
    const fault = findFault() ?? (isPasswordLongEnough(password) ? undefined : short_password);
    if (!fault) send(password.trim());
    return fault;
  }, explain);
  return (
    <>
      <FormScreen {...screen} onSubmit={submit}>
        {proof(submit)}
        <PasswordInputComponent
          autoComplete="new-password"
          {...field}
          ref={passwordField}
          blurOnSubmit={false}
          onChange={setPassword}
          onSubmitEditing={submit}
        />
      </FormScreen>
      {message}
    </>
  );
}
