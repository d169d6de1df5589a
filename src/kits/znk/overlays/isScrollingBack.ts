import type { GestureResponderEvent, View } from 'react-native';
import { findScrollView, type PlacedView } from '@/platform/findScrollView';

const heightOf = (view: PlacedView) => view.getBoundingClientRect().height;
const canScroll = (list: PlacedView, content: PlacedView) => heightOf(content) > heightOf(list);

/**
 * Whether a finger that moves down is for a list between the touched view and the one that listens. A phone's list
 * takes such a finger by itself, also at its first row, but an iPhone tells too late of a quick one.
 */
export const isScrollingBack = ({ target }: GestureResponderEvent, listener: View | null) =>
  findScrollView(target as PlacedView | null, canScroll, listener) !== undefined;
