import { type RefObject, useRef, useState } from 'react';
import { Dimensions, type ScrollView } from 'react-native';
import type { ScrollEvent } from '@/kits/common/scroll/useScrollRest';
import { measureTop } from '@/platform/viewDescription/scrollToTarget';
import type { ScrollHandle, ViewDescriptionHandle } from '@/platform/viewDescription/types';
import type { PromoNavigationItem } from './promoDetail';

/** Knows which section of a page is being read: the last one that begins in the upper third of the window. */
export function useSections(items: PromoNavigationItem[]) {
  const scrollView = useRef<ScrollView>(null);
  const description = useRef<ViewDescriptionHandle>(null);
  const tops = useRef(new Map<string, number>());
  const [isScrolled, setIsScrolled] = useState(false);
  const [activeContainerId, setActiveContainerId] = useState(items[0]?.containerId ?? '');

  const measure = () => {
    const measured = new Map<string, number>();
    tops.current = measured;
    const containers = description.current?.scrollableComponents ?? {};
    for (const { containerId } of items) {
      measureTop(containers[containerId], scrollView as RefObject<ScrollHandle | null>, (top) =>
        measured.set(containerId, top),
      );
    }
  };

  const follow = ({ nativeEvent }: ScrollEvent) => {
    const { y } = nativeEvent.contentOffset;
    setIsScrolled(y > 0);
    const readingLine = y + Dimensions.get('window').height / 3;
    const begun = [...tops.current].filter(([, top]) => top <= readingLine);
    const last = begun.at(-1);
    if (last) setActiveContainerId(last[0]);
  };

  return { scrollView, description, isScrolled, activeContainerId, measure, follow };
}
