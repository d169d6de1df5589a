import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ScrollEvent } from '@/kits/common/scroll/useScrollRest';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

const THRESHOLDS = [25, 50, 75, 100];

/**
 * Tells how many per cent of an article were read, each step once. The header and the body above and in which the
 * reader scrolls are measured as they grow.
 */
export function useReadingProgress(onProgress: (percentage: string) => void) {
  const heights = useRef({ header: 0, article: 0 });
  const ahead = useRef(THRESHOLDS);

  const measure =
    (part: 'header' | 'article') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      heights.current[part] = Math.max(heights.current[part], nativeEvent.layout.height);
    };

  function handleRest({ nativeEvent }: ScrollEvent) {
    const { header, article } = heights.current;
    const seen = ZNKUtil.getScreenHeight() + nativeEvent.contentOffset.y - header;
    const progress = (seen / article) * 100;
    const reached = ahead.current.filter((threshold) => progress >= threshold);
    ahead.current = ahead.current.slice(reached.length);
    for (const threshold of reached) onProgress(String(threshold));
  }

  return { measureHeader: measure('header'), measureArticle: measure('article'), handleRest };
}
