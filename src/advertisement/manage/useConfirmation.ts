import { useState } from 'react';
import type { Advertisement } from '../types';

/** A question about a home. `onConfirm` gets the home of the question, even if another one is on show by then. */
export function useConfirmation(home: Advertisement, onConfirm: (home: Advertisement) => void) {
  const [asked, setAsked] = useState<Advertisement | null>(null);
  return {
    ask: () => setAsked(home),
    /** For the dialog that asks. */
    question: {
      isVisible: asked !== null,
      onPressYes: () => asked && onConfirm(asked),
      onHide: () => setAsked(null),
    },
  };
}
