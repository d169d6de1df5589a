import { useState } from 'react';
import type { PointerEvent } from 'react-native';

/** Whether a mouse is over the view that gets the returned properties. A finger doesn't hover. */
export function useHoverable() {
  const [isHovered, setIsHovered] = useState(false);
  const hoverable = {
    onPointerEnter: ({ nativeEvent }: PointerEvent) =>
      setIsHovered(nativeEvent.pointerType !== 'touch'),
    onPointerLeave: () => setIsHovered(false),
  };
  return [isHovered, hoverable] as const;
}
