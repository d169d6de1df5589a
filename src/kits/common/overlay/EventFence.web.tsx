import type { KeyboardEvent, PropsWithChildren, SyntheticEvent } from 'react';
import type { EventFenceProps } from './EventFence';

const stop = (event: SyntheticEvent) => event.stopPropagation();
const isPress = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';

/**
 * Keeps what happens in an overlay from the components around it. In a browser events rise through components,
 * wherever on the page these are drawn, and a press on a dialog's text would press the row that opened it.
 */
export function EventFence({ isSteady, children }: PropsWithChildren<EventFenceProps>) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only stops what others have to do with.
    <div
      style={{ display: 'contents' }}
      onClick={stop}
      onKeyDownCapture={(event) => {
        // Held or pressed twice, the key that opened the overlay would also press what it finds there.
        if (isSteady || !isPress(event)) return;
        event.preventDefault();
        event.stopPropagation();
      }}
      onKeyDown={(event) => {
        if (isPress(event)) event.stopPropagation();
      }}
    >
      {children}
    </div>
  );
}
