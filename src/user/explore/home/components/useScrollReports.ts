import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { LogEventName } from '@/article-kit/explorePageTracking';
import type { ScrollEvent } from '@/kits/common/scroll/useScrollRest';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import type { TrackEvent } from './trackEvent';

/** How much of the subscription box is above the end when it counts as seen. */
const SUBSCRIPTION_BOX_HEIGHT = 184;

const END_OF_PAGE = 'EXPLORE_END_OF_PAGE';

/** Reports, once each, how far a reader has scrolled below a header, which is measured as it grows. */
export function useScrollReports(onTrack: TrackEvent, hasLatestArticles: boolean) {
  const headerHeight = useRef(0);
  const sent = useRef(new Set<string>());

  const measureHeader = ({ nativeEvent }: LayoutChangeEvent) => {
    headerHeight.current = Math.max(headerHeight.current, nativeEvent.layout.height);
  };

  function report(eventItem: string, eventName: string = LogEventName.EXPLORE_SEEN_CONTENT) {
    if (sent.current.has(eventItem)) return;
    sent.current.add(eventItem);
    onTrack({ eventName, eventItem });
  }

  function handleScroll({ nativeEvent }: ScrollEvent) {
    const { y } = nativeEvent.contentOffset;
    if (y === 0 || sent.current.has(END_OF_PAGE)) return;
    const screenHeight = ZNKUtil.getScreenHeight();
    const end = nativeEvent.contentSize.height - screenHeight + headerHeight.current;
    if (hasLatestArticles && y > screenHeight) report('LATEST_ARTICLE');
    if (y > end - SUBSCRIPTION_BOX_HEIGHT) report('SUBSCRIPTION_BOX');
    // No page scrolls past its end, and some stop a fraction before it.
    if (y >= end - 1) report(END_OF_PAGE, LogEventName.EXPLORE_END_OF_PAGE);
  }

  return { measureHeader, handleScroll };
}
