import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { caretAfter, moveCaret } from '../../../platform/shell/caret';
import { toLatinDigits } from '../../../rules/digits';

interface Edit {
  typed: string;
  caret: number;
}

/** The caret's place in the changed text: after the same characters as before, or else before the same ones. */
function placeIn(text: string, { typed, caret }: Edit) {
  const isStartKept = caret < typed.length && text.startsWith(toLatinDigits(typed.slice(0, caret)));
  return isStartKept ? caret : Math.max(0, text.length - (typed.length - caret));
}

/**
 * Keeps the caret at the edit when the input shows another text than was typed. Otherwise a browser would move it to
 * the end, and Android to the same fraction of the new length. Returns the input's `onChange`.
 */
export function useKeptCaret(input: RefObject<TextInput | null>, text: string) {
  // State, so that the effect also runs after an edit that changes nothing because it was refused.
  const [edit, setEdit] = useState<Edit | null>(null);
  const settled = useRef(edit);

  useLayoutEffect(() => {
    if (!edit || edit === settled.current) return;
    settled.current = edit;
    if (input.current && text !== edit.typed) moveCaret(input.current, placeIn(text, edit));
  }, [edit, input, text]);

  return (event: TextInputChangeEvent) => setEdit({ typed: event.nativeEvent.text, caret: caretAfter(event) });
}
