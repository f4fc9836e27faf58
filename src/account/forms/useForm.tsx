import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useAppStore } from '../../core/store';
import { type Refusal, useRefusal } from './refusal';
import { ScreenMessage } from './ScreenMessage';

type Complaint = string | undefined;

/**
 * What every form of the account does: it sends one thing at a time, and says what is wrong with the fields (`send`
 * answers a complaint instead of sending) or with a call that the server refused (`explain`).
 */
export function useForm(send: () => Complaint, explain: (refusal: Refusal) => Complaint = () => undefined) {
  const { getState } = useAppStore();
  const [text, tell] = useState<string | null>(null);

  useRefusal((refusal) => {
    const complaint = explain(refusal);
    if (complaint) tell(complaint);
  });

  const submit = () => {
    if (getState().auth.isFetching) return;
    Keyboard.dismiss();
    const complaint = send();
    if (complaint) tell(complaint);
  };

  return { submit, tell, message: <ScreenMessage text={text} onHide={() => tell(null)} /> };
}
