import { useEffect } from 'react';
import { Platform } from 'react-native';

let focused: Element | null = null;

/**
 * A browser gives the focus back to what had it before a dialog. Where one dialog follows another, that is a button
 * which has gone. Returns what to call once a dialog has gone: it goes back to the field from before the first.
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
