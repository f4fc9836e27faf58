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
 * The common behaviour of forms. Sends one call at a time, and shows what is wrong: `send` returns a text instead of
 * sending if the fields are invalid, and `explain` returns one for a call that the server has refused. `read` selects
 * the branch of the store with the state of the form's calls.
 */
export function useForm(
  read: (state: StoreState) => FormBranch,
  send: () => Complaint,
  explain: (refusal: Refusal) => Complaint = () => undefined,
) {
  const { getState } = useAppStore();
  const [text, tell] = useState<string | null>(null);
  /** The field to correct first. It has the focus after a message is closed, and when the screen is on top again. */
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
