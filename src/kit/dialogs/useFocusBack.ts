import { useEffect } from 'react';
import { Platform } from 'react-native';

let focused: Element | null = null;

/**
 * When a dialog closes, a browser returns the focus to the element that had it before. If that was a button of an
 * earlier dialog, it no longer exists. The returned function then focuses the element from before the first dialog.
 */
export function useFocusBack(isOpen: boolean): () => void {
  useEffect(() => {
    if (!isOpen || Platform.OS !== 'web') return;
    const { activeElement } = document;
    if (!activeElement?.closest('[role="dialog"]')) focused = activeElement;
  }, [isOpen]);

  return () => {
    if (Platform.OS !== 'web' || document.activeElement !== document.body) return;
    if (focused instanceof HTMLElement && focused !== document.body) focused.focus();
  };
}
