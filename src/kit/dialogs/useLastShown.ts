import { useRef } from 'react';

/** The texts of a dialog while it was last open. It shows them while it fades out, when its parent may have none. */
export function useLastShown<Texts>(isOpen: boolean, texts: Texts): Texts {
  const shown = useRef(texts);
  if (isOpen) shown.current = texts;
  return shown.current;
}
