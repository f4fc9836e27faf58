import { useState } from 'react';

/** True from the first render on in which the condition holds: what nobody has opened yet need not be rendered. */
export function useHasBeen(condition: boolean): boolean {
  const [hasBeen, setHasBeen] = useState(condition);
  if (condition && !hasBeen) setHasBeen(true);
  return condition || hasBeen;
}
