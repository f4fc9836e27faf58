import { useState } from 'react';

/** True from the first render in which the condition is true: for dialogs that aren't rendered until they open. */
export function useHasBeen(condition: boolean): boolean {
  const [hasBeen, setHasBeen] = useState(condition);
  if (condition && !hasBeen) setHasBeen(true);
  return condition || hasBeen;
}
