import { useEffect, useRef } from 'react';
import { deleteCopy } from '../../platform/media/copies';
import type { Str } from '../../reference/values';

/** Deletes a form's pictures from this device once it no longer shows them, at the latest when it closes. */
export function useCopies(paths: (Str | undefined)[]): void {
  const shown = useRef(paths);
  useEffect(() => {
    const earlier = shown.current;
    shown.current = paths;
    for (const path of earlier) if (path && !paths.includes(path)) deleteCopy(path);
  });
  useEffect(
    () => () => {
      for (const path of shown.current) if (path) deleteCopy(path);
    },
    [],
  );
}
