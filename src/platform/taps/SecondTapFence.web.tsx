import { type MouseEvent, type PropsWithChildren, useRef } from 'react';
import { isSecondTap } from './secondTap';

/** What `whileBusy` makes of a button: it keeps the focus and takes no press. */
const BUSY = '[aria-disabled=true]:enabled';

const isAlwaysThere = () => true;

/** In a browser a tap moves the focus when it begins, and presses when it ends: whatever is there by then. */
export function SecondTapFence({ children }: PropsWithChildren) {
  const isStopped = useRef(false);
  const isMouse = useRef(false);
  /** Whether what the finger came down on could be pressed, and still can. */
  const isStillThere = useRef(isAlwaysThere);

  function stop(event: MouseEvent) {
    if (!isStopped.current) return;
    event.preventDefault();
    event.stopPropagation();
  }

  return (
    <div
      style={{ display: 'contents' }}
      onPointerDownCapture={({ pointerType, target }) => {
        isMouse.current = pointerType === 'mouse';
        // The button and not its icon, which may change while it is pressed.
        const touched = (target as Element).closest('[tabindex]') ?? (target as Element);
        const wasBusy = touched.matches(BUSY);
        isStillThere.current = () => !wasBusy && touched.isConnected;
      }}
      onMouseDownCapture={(event) => {
        const { pageX, pageY, timeStamp, detail } = event;
        // A browser counts the clicks of a mouse by itself. On phones it takes every tap for a first one.
        const isRepeated = !isMouse.current || detail > 1;
        const isSecond = isSecondTap({ pageX, pageY, time: timeStamp }) && isRepeated;
        isStopped.current = isSecond || !isStillThere.current();
        // A screen reader may press without a finger.
        isStillThere.current = isAlwaysThere;
        stop(event);
      }}
      onClickCapture={(event) => {
        if (event.detail > 0) stop(event);
      }}
    >
      {children}
    </div>
  );
}
