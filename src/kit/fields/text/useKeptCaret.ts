import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { caretAfter, moveCaret } from '../../../platform/shell/caret';
import { toLatinDigits } from '../../../rules/digits';

interface Edit {
  typed: string;
  caret: number;
}

/** The caret's place in the rewritten text: behind what stood before it if that is still there, or else before the rest. */
function placeIn(text: string, { typed, caret }: Edit) {
  const isStartKept = caret < typed.length && text.startsWith(toLatinDigits(typed.slice(0, caret)));
  return isStartKept ? caret : Math.max(0, text.length - (typed.length - caret));
}

/**
 * Keeps the caret at the edit when the input is given another text than was typed. Left alone, a browser sends it to
 * the end, and Android to the same fraction of the new length. Returns the input's `onChange`.
 */
export function useKeptCaret(input: RefObject<TextInput | null>, text: string) {
  // State, so that an edit which is refused, and changes nothing else, still leads to the effect.
  const [edit, setEdit] = useState<Edit | null>(null);
  const settled = useRef(edit);

  useLayoutEffect(() => {
    if (!edit || edit === settled.current) return;
    settled.current = edit;
    if (input.current && text !== edit.typed) moveCaret(input.current, placeIn(text, edit));
  }, [edit, input, text]);

  return (event: TextInputChangeEvent) => setEdit({ typed: event.nativeEvent.text, caret: caretAfter(event) });
}
