import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useOnTopAgain } from '../../core/screen';
import { useAppStore } from '../../core/store';
import { type Refusal, useRefusal } from './refusal';
import { ScreenMessage } from './ScreenMessage';

type Complaint = string | undefined;

const inWords = (text: string) => text.replace(/[.\s]/g, '');

/**
 * What every form of the account does: it sends one thing at a time, and says what is wrong with the fields (`send`
 * answers a complaint instead of sending) or with a call that the server refused (`explain`).
 */
export function useForm(send: () => Complaint, explain: (refusal: Refusal) => Complaint = () => undefined) {
  const { getState } = useAppStore();
  const [text, tell] = useState<string | null>(null);
  /** The field that is corrected first: whoever has read a message, or comes back, types on in it. */
  const field = useRef<TextInput>(null);

  useOnTopAgain(() => field.current?.focus());
  useRefusal((refusal) => {
    const complaint = explain(refusal);
    const { isVisible, text: told } = getState().globalModal;
    const isToldAlready = isVisible && inWords(told) === inWords(complaint ?? '');
    if (complaint && !isToldAlready) tell(complaint);
  });

  const submit = () => {
    if (getState().auth.isFetching) return;
    if (field.current) field.current.focus();
    else Keyboard.dismiss();
    const complaint = send();
    if (complaint) tell(complaint);
  };

  return { submit, field, tell, message: <ScreenMessage text={text} onHide={() => tell(null)} /> };
}
