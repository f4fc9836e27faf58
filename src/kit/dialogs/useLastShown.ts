import { useRef } from 'react';

/** What a dialog says, as it last was while open: it still fades out when its parent has dropped the texts. */
export function useLastShown<Texts>(isOpen: boolean, texts: Texts): Texts {
  const shown = useRef(texts);
  if (isOpen) shown.current = texts;
  return shown.current;
}
