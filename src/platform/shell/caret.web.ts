import type { TextInput, TextInputChangeEvent } from 'react-native';

export function caretAfter({ target }: TextInputChangeEvent): number {
  const { selectionEnd, value } = target as unknown as HTMLInputElement;
  return selectionEnd ?? value.length;
}

export function moveCaret(input: TextInput, place: number): void {
  const node = input as unknown as HTMLInputElement;
  // A field for an e-mail address has no selection, and throws when one is set.
  if (node.selectionEnd !== null) node.setSelectionRange(place, place);
}
