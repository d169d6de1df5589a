import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const GAP = 16;

/**
 * How much space the end of a page needs to scroll clear of a bar that lies over it: `least`, or more where the bar
 * grows with its texts. The bar takes `onLayout`.
 */
export function useRoomUnder(least: number) {
  const [height, setHeight] = useState(0);
  return {
    room: Math.max(least, height + GAP),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}
