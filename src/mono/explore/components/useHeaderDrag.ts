import { useState } from 'react';
import { PanResponder, type ViewProps, type ViewStyle } from 'react-native';
import type { CollapsingScene } from './collapsingScene';

/** A finger that moves less still taps, in points. */
const START_DISTANCE = 6;
/** How much further a list runs that was let go under way, in milliseconds of its speed. */
const MOMENTUM = 300;

/**
 * The properties of a header that lies over a list: whoever drags it scrolls the list below, as if it were a part
 * of it. A mouse wheel does the same.
 */
export function useHeaderDrag(getScene: () => CollapsingScene): ViewProps {
  const [drag] = useState(() => {
    let start = 0;
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dy) > START_DISTANCE && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant() {
        start = getScene().offset;
      },
      onPanResponderMove: (_, { dy }) => getScene().scrollTo(start - dy),
      onPanResponderRelease: (_, { dy, vy }) =>
        getScene().scrollTo(start - dy - vy * MOMENTUM, true),
    });
    const onWheel = ({ deltaY }: WheelEvent) => getScene().scrollTo(getScene().offset + deltaY);
    // The browser moves what lies under the header, if anything, sideways only.
    const style = { touchAction: 'pan-x' } as ViewStyle;
    return { ...panHandlers, onWheel, style };
  });
  return drag;
}
