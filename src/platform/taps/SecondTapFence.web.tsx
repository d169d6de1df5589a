import { type MouseEvent, type PropsWithChildren, useRef } from 'react';
import { isSecondTap } from './secondTap';

/** In a browser a tap moves the focus when it begins, and presses when it ends. */
export function SecondTapFence({ children }: PropsWithChildren) {
  const isStopped = useRef(false);

  function stop(event: MouseEvent) {
    if (!isStopped.current) return;
    event.preventDefault();
    event.stopPropagation();
  }

  return (
    <div
      style={{ display: 'contents' }}
      onMouseDownCapture={(event) => {
        const { pageX, pageY, timeStamp, detail } = event;
        // The browser counts the taps of a double tap by itself.
        isStopped.current = isSecondTap({ pageX, pageY, time: timeStamp }) && detail > 1;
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
