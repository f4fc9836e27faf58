import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { StoredError } from '../../core/http/errors';
import { useOnTopAgain } from '../../core/navigation/screen';
import { type StoreState, useAppStore } from '../../core/store/store';
import { type Refusal, useRefusal } from './refusal';
import { ScreenMessage } from './ScreenMessage';

export type Complaint = string | undefined;

interface FormBranch {
  isFetching: boolean;
  error: StoredError;
}

const inWords = (text: string) => text.replace(/[.\s]/g, '');

/**
 * What every form does: it sends one thing at a time, and says what is wrong with the fields (`send`
 * returns a complaint instead of sending) or with a call that the server refused (`explain`). `read` finds the branch
 * that follows the form's calls.
 */
export function useForm(
  read: (state: StoreState) => FormBranch,
  send: () => Complaint,
  explain: (refusal: Refusal) => Complaint = () => undefined,
) {
  const { getState } = useAppStore();
  const [text, tell] = useState<string | null>(null);
  /** The field that is corrected first: whoever has read a message, or comes back, types on in it. */
  const field = useRef<TextInput>(null);

  useOnTopAgain(() => field.current?.focus());
  useRefusal(
    (state) => read(state).error,
    (refusal) => {
      const complaint = explain(refusal);
      const { isVisible, text: told } = getState().globalModal;
      const isToldAlready = isVisible && inWords(told) === inWords(complaint ?? '');
      if (complaint && !isToldAlready) tell(complaint);
    },
  );

  const submit = () => {
    if (read(getState()).isFetching) return;
    if (field.current) field.current.focus();
    else Keyboard.dismiss();
    const complaint = send();
    if (complaint) tell(complaint);
  };

  return { submit, field, tell, message: <ScreenMessage text={text} onHide={() => tell(null)} /> };
}
