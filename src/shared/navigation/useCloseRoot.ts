import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { isWindowOnIphone } from '@/kits/common/overlay/useWindowTurn';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { getRootInFront } from '@/platform/OpenRoot';
import { isAndroid } from '@/platform/operatingSystem';

/** How long a slow phone may take to close a root, in milliseconds. */
const CLOSING_TIME = 2000;

/** By then Android has told that the keyboard has gone, in milliseconds. */
const KEYBOARD_EXIT_TIME = 200;

/**
 * Has the host close the root, once however fast it is asked. Android shows the root below before it ends the closed one,
 * which still takes the next press of the back button. Asked again, the host would close the root below as well.
 */
export function useCloseRoot(): () => void {
  const latestTime = useRef(0);
  return () => {
    const time = Date.now();
    if (Math.abs(time - latestTime.current) < CLOSING_TIME) return;
    latestTime.current = time;
    closeRoot();
  };
}

/**
 * An iPhone's host would close a window that still leaves in the place of the root. Android tells all roots that a
 * keyboard has come, but not that it has gone together with its root: the page below would leave room for it.
 */
function closeRoot(): void {
  const root = getRootInFront();
  const close = () => {
    // The host closes whichever is in front.
    if (getRootInFront() === root) nativeNavigation.finish();
  };
  if (isWindowOnIphone()) interactionHelpers.runAfterModalClose(() => {}, close);
  else if (isAndroid() && Keyboard.isVisible()) {
    interactionHelpers.runAfterModalClose(Keyboard.dismiss, close, KEYBOARD_EXIT_TIME);
  } else close();
}
