import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

const countDigits = (text: string) => text.replace(/\D/g, '').length;

/** The place in a grouped number that has so many digits behind it. */
function placeBefore(text: string, digitsBehind: number) {
  let place = text.length;
  while (place > 0 && countDigits(text.slice(place)) < digitsBehind) place -= 1;
  return place;
}

/**
 * Keeps the caret between the same digits while the separators around it move. Only the browser needs it: there a text
 * that the app changes sends the caret to the end.
 */
export function useGroupedCaret(text: string, isGrouped: boolean) {
  const input = useRef<TextInput>(null);
  const digitsBehind = useRef<number | null>(null);

  const browserInput = () => {
    const node = input.current as unknown as Partial<HTMLInputElement> | null;
    return isGrouped && node?.setSelectionRange ? (node as HTMLInputElement) : null;
  };

  useLayoutEffect(() => {
    const node = browserInput();
    if (!node || digitsBehind.current === null) return;
    const place = placeBefore(text, digitsBehind.current);
    digitsBehind.current = null;
    node.setSelectionRange(place, place);
  });

  return {
    input,
    /** Call it at an edit, before the text changes. */
    remember() {
      const node = browserInput();
      if (node) digitsBehind.current = countDigits(node.value.slice(node.selectionEnd ?? node.value.length));
    },
  };
}
