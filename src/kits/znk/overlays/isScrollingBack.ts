import type { GestureResponderEvent, View } from 'react-native';
import type { PlacedView } from '@/platform/bringIntoSight';
import type { Measurable } from '@/platform/visibility/Region';

const heightOf = (view: Measurable) => view.getBoundingClientRect().height;

/**
 * Whether a finger that moves down is for a list between the touched view and the one that listens. A phone's list
 * takes such a finger by itself, also at its first row, but an iPhone tells too late of a quick one.
 */
export function isScrollingBack({ target }: GestureResponderEvent, listener: View | null): boolean {
  let view = target as PlacedView | null | undefined;
  while (view && view !== listener) {
    const content = view.getInnerViewRef?.() as PlacedView | null | undefined;
    if (content && heightOf(content) > heightOf(view)) return true;
    view = view.parentElement;
  }
  return false;
}
