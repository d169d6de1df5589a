import { getRootInFront } from '@/platform/OpenRoot';

/** One entry for each window above the screen: the root that was in front when it came. */
const owners: (number | undefined)[] = [];

/** Returns what to call when the window has gone. */
export function countWindow(): () => void {
  const owner = getRootInFront();
  owners.push(owner);
  return () => void owners.splice(owners.indexOf(owner), 1);
}

/** Whether something lies over the screen that the user sees. What opens by itself waits until it has gone. */
export const isWindowOpen = (): boolean => owners.includes(getRootInFront());
