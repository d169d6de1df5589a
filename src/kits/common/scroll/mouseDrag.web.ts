import type { MouseEvent as ReactMouseEvent } from 'react';
import type { ScrollViewProps } from 'react-native';

/** A mouse that moves less still clicks, in points. */
const START_DISTANCE = 5;
/** How much further a strip runs that was let go under way, in milliseconds of its speed. */
const MOMENTUM = 200;
/** A browser that doesn't tell when it has come to rest has done so by now, in milliseconds. */
const LONGEST_RUN = 1000;

/** What does something else with a mouse that is held down. */
const WITH_OWN_DRAG = 'input, textarea, select, [contenteditable], [role="slider"]';

/** Presses that a strip inside another one has taken. */
const taken = new WeakSet<Event>();

/** Lets the strip that was dragged last rest at its cards again. */
let endRun = () => {};

function startDrag({ nativeEvent, currentTarget: strip }: ReactMouseEvent<HTMLElement>) {
  const isDraggable = strip.scrollWidth > strip.clientWidth && nativeEvent.button === 0;
  const { target } = nativeEvent;
  if (!isDraggable || nativeEvent.defaultPrevented || taken.has(nativeEvent)) return;
  if (target instanceof Element && target.closest(WITH_OWN_DRAG)) return;
  taken.add(nativeEvent);
  endRun();

  const { scrollSnapType, userSelect } = strip.style;
  const end = new AbortController();
  const listener = { signal: end.signal, capture: true };
  let isDragging = false;
  let last = { x: nativeEvent.clientX, time: nativeEvent.timeStamp };
  let speed = 0;

  const move = ({ clientX, timeStamp }: MouseEvent) => {
    if (!isDragging) {
      if (Math.abs(clientX - last.x) < START_DISTANCE) return;
      isDragging = true;
      // Neither cards nor texts may hold the strip back.
      Object.assign(strip.style, { scrollSnapType: 'none', userSelect: 'none' });
    }
    speed = (last.x - clientX) / Math.max(1, timeStamp - last.time);
    strip.scrollLeft += last.x - clientX;
    last = { x: clientX, time: timeStamp };
  };

  const letGo = ({ timeStamp }: MouseEvent) => {
    end.abort();
    if (!isDragging) return;
    ignoreClick();
    const here = strip.scrollLeft;
    const hasStopped = timeStamp - last.time > 100;
    // The browser tells where the strip would rest, by going there.
    strip.style.scrollSnapType = scrollSnapType;
    strip.scroll({ left: here + (hasStopped ? 0 : speed * MOMENTUM), behavior: 'instant' });
    const rest = strip.scrollLeft;
    strip.style.scrollSnapType = 'none';
    strip.scroll({ left: here, behavior: 'instant' });
    strip.scroll({ left: rest, behavior: 'smooth' });

    const timer = setTimeout(() => endRun(), LONGEST_RUN);
    const stop = () => {
      if (Math.abs(strip.scrollLeft - rest) < 2) endRun();
    };
    endRun = () => {
      clearTimeout(timer);
      strip.removeEventListener('scrollend', stop);
      Object.assign(strip.style, { scrollSnapType, userSelect });
      endRun = () => {};
    };
    strip.addEventListener('scrollend', stop);
  };

  window.addEventListener('mousemove', move, listener);
  window.addEventListener('mouseup', letGo, listener);
  // Pictures and links would be carried away.
  window.addEventListener('dragstart', (event) => event.preventDefault(), listener);
}

/** The end of a drag is no press on the card below the mouse. */
export function ignoreClick() {
  const ignore = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', ignore, true));
}

export const mouseDrag = { onMouseDown: startDrag } as Partial<ScrollViewProps>;
