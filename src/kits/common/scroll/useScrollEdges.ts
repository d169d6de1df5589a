import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface ScrollEdges {
  left: boolean;
  right: boolean;
}

/**
 * Tells at which edges of a horizontal strip more can be scrolled to. Once the strip is scrolled, less than
 * `reach` counts as nothing.
 */
export function useScrollEdges(reach: number) {
  const [edges, setEdges] = useState<ScrollEdges>({ left: false, right: false });
  const [width, setWidth] = useState(0);
  const strip = useRef({ offset: 0, width: 0, contentWidth: 0 });

  const show = (left: boolean, right: boolean) =>
    setEdges((shown) => (shown.left === left && shown.right === right ? shown : { left, right }));

  const measure = (size: { width?: number; contentWidth?: number }) => {
    const known = Object.assign(strip.current, size);
    // A strip under way keeps its edges: its next move tells.
    if (known.width > 0 && known.offset <= reach) show(false, known.contentWidth > known.width);
  };

  return {
    edges,
    /** Of the visible part; 0 until it is laid out. */
    width,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      setWidth(layout.width);
      measure({ width: layout.width });
    },
    onContentSizeChange: (contentWidth: number) => measure({ contentWidth }),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      strip.current.offset = contentOffset.x;
      const distance = contentSize.width - layoutMeasurement.width;
      show(contentOffset.x > reach, contentOffset.x <= distance - reach);
    },
  };
}
