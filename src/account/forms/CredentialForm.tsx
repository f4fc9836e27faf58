/*
 * Keeps the typed text, checks it on submit and passes it to the caller's `send`. The button and
 * the keyboard's submit key share one handler. The caller supplies the check, the wording and the
 * reading of a refusal, so one form serves both kinds of credential.
 */
import { type ComponentProps, useState } from 'react';
import { TextInputFieldComponent } from '../../kit/fields/text/TextInputFieldComponent';
import type { Refusal } from '../../kit/forms/refusal';
import { AccountFormScreen } from './AccountFormScreen';
import { useAccountForm } from './useAccountForm';

interface CredentialFormProps
  extends Omit<ComponentProps<typeof AccountFormScreen>, 'onSubmit' | 'children'>,
    Pick<ComponentProps<typeof TextInputFieldComponent>, 'keyboardType' | 'autoComplete' | 'placeholder'> {
  fieldTitle: string;
  /**
   * Gets the text as typed, spaces included, so the check has to trim for itself.
   */
  isValid: (text: string) => boolean;
  invalidText: string;
  send: (text: string) => void;
  explain: (refusal: Refusal) => string | undefined;
}

/** Asks for the phone number or the e-mail address to which a code is then sent. */
export function CredentialForm({
  keyboardType,
  autoComplete,
  placeholder,
  fieldTitle,
  isValid,
  invalidText,
  send,
  explain,
  ...screen
}: CredentialFormProps) {
  // Starts empty also when there is a current value, which is only passed on to the screen.
  const [text, setText] = useState('');
  const { submit, field, message } = useAccountForm(() => {
    // Returning the text ends the submit before anything is sent.
    if (!isValid(text)) return invalidText;
    send(text.trim());
    return undefined;
  }, explain);
  return (
    <>
      <AccountFormScreen {...screen} onSubmit={submit}>
        <TextInputFieldComponent
          {...{ keyboardType, autoComplete, placeholder }}
          ref={field}
          titleText={fieldTitle}
          autoCapitalize="none"
          autoFocus
          blurOnSubmit={false}
          onChange={(typed) => setText(String(typed))}
          onSubmitEditing={submit}
        />
      </AccountFormScreen>
      {message}
    </>
  );
}
