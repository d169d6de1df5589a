import { useState } from 'react';

/** Whether something has ever been so. What moves only when touched needs no animation before. */
export function useHasBeen(isSo: boolean): boolean {
  const [hasBeen, setHasBeen] = useState(isSo);
  if (isSo && !hasBeen) setHasBeen(true);
  return hasBeen;
}
