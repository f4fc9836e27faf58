import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Where the caret stands in the text that an edit has left. */
export function caretAfter({ nativeEvent }: TextInputChangeEvent): number {
  // Android sends the selection along, though the event's type doesn't say so.
  const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: { end: number } };
  return selection?.end ?? text.length;
}

/** Android ignores this when the user has typed on meanwhile. */
export function moveCaret(input: TextInput, place: number): void {
  input.setSelection(place, place);
}
