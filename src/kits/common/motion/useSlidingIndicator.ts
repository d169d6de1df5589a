import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';

interface Place {
  x: number;
  width: number;
}

/** A mark that slides to the active one of several items, in `duration` milliseconds. */
export function useSlidingIndicator(activeIndex: number, duration: number) {
  const places = useRef<(Place | undefined)[]>([]);
  const [x] = useState(() => new Animated.Value(0));
  const [width] = useState(() => new Animated.Value(0));

  /** Goes nowhere while the item's place is unknown. */
  const slideTo = (index: number) => {
    const place = places.current[index];
    if (!place) return;
    Animated.parallel([
      Animated.timing(x, { toValue: place.x, duration, useNativeDriver: false }),
      Animated.timing(width, { toValue: place.width, duration, useNativeDriver: false }),
    ]).start();
  };

  const placeItem = (index: number, place: Place) => {
    places.current[index] = place;
    slideTo(activeIndex);
  };

  const followActive = useEffectEvent(() => slideTo(activeIndex));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when another item becomes active
  useEffect(() => followActive(), [activeIndex]);

  useEffect(
    () => () => {
      x.stopAnimation();
      width.stopAnimation();
    },
    [x, width],
  );

  return { x, width, slideTo, placeItem, placeOf: (index: number) => places.current[index] };
}
