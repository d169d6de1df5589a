import { useRef } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { isWindowOnIphone } from '@/kits/common/overlay/useWindowTurn';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { getRootInFront } from '@/platform/OpenRoot';
import { isAndroid } from '@/platform/operatingSystem';

/** How long a slow phone may take to close a root, in milliseconds. */
const CLOSING_TIME = 2000;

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

/** An iPhone's host would close a window that still leaves in the place of the root. */
function closeRoot(): void {
  const root = getRootInFront();
  const close = () => {
    // The host closes whichever is in front.
    if (getRootInFront() !== root) return;
    if (isAndroid() && Keyboard.isVisible()) leaveKeyboard();
    nativeNavigation.finish();
  };
  if (isWindowOnIphone()) interactionHelpers.runAfterModalClose(() => {}, close);
  else close();
}

/**
 * Android tells all roots that a keyboard has come, but not that it has gone together with its root: the page below
 * would leave room for it. Waiting until it has gone is no way, as that of a web page can't be dismissed.
 */
function leaveKeyboard(): void {
  Keyboard.dismiss();
  DeviceEventEmitter.emit('keyboardDidHide', { duration: 0, easing: 'keyboard' });
}
