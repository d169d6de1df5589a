import type { GestureResponderEvent } from 'react-native';

/** A wheel keeps the finger also at its first row, where it is easily turned too far. */
const isWheel = (element: Element) => getComputedStyle(element).scrollSnapType.startsWith('y');

/** Asks what lies between the touched element and the one that listens. */
export function isScrollingBack({ nativeEvent, currentTarget }: GestureResponderEvent): boolean {
  const listener: unknown = currentTarget;
  let element: unknown = nativeEvent.target;
  while (element instanceof Element && element !== listener) {
    if (element.scrollTop > 0 || isWheel(element)) return true;
    element = element.parentElement;
  }
  return false;
}
