import type { TextInput, TextInputChangeEvent } from 'react-native';

/** The position of the caret after an edit. */
export function caretAfter({ nativeEvent }: TextInputChangeEvent): number {
  // On Android the event also has the selection, although its type doesn't.
  const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: { end: number } };
  return selection?.end ?? text.length;
}

/** Android ignores this if the user has typed more in the meantime. */
export function moveCaret(input: TextInput, place: number): void {
  input.setSelection(place, place);
}
