import type { RefObject } from 'react';
import type { View } from 'react-native';
import { findScrollView, type PlacedView } from '@/platform/findScrollView';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { ScrollHandle, ScrollTarget } from './types';

const targetOf = <Value>(reference: RefObject<Value> | Value): Value =>
  reference && typeof reference === 'object' && 'current' in reference
    ? reference.current
    : (reference as Value);

/** The content of the scroll view in which a view lies. */
const findContent = ({ parentElement }: PlacedView) =>
  findScrollView(parentElement, () => true)?.getInnerViewRef?.();

type ScrollReference = RefObject<ScrollHandle | null> | ScrollHandle | null | undefined;

/** Tells how far below the start of a scroll view's content a view stands. */
export function measureTop(
  target: ScrollTarget | undefined,
  scrollRef: ScrollReference,
  onMeasured: (top: number) => void,
): void {
  const view = target && targetOf<View | null>(target);
  const handle = scrollRef && targetOf<ScrollHandle | null>(scrollRef);
  if (!view || !handle) return;
  // A page may hand over no more of its scroll view than the operation that moves it.
  const content = handle.getInnerViewRef?.() ?? findContent(view as PlacedView);
  view.measureLayout(content ?? (handle as View & ScrollHandle), (_left, top) => onMeasured(top));
}

/** Scrolls so that a view stands at the top, moved by `offset`. */
export function scrollToTarget(
  target: ScrollTarget | undefined,
  scrollRef: ScrollReference,
  offset = 0,
): void {
  measureTop(target, scrollRef, (top) => {
    // What was pressed moves away from under the finger.
    noteChangeUnderFinger();
    targetOf<ScrollHandle | null | undefined>(scrollRef)?.scrollTo({
      y: Math.max(0, top + offset),
      animated: true,
    });
  });
}
