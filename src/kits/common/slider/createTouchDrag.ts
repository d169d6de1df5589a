import type {
  GestureResponderEvent,
  GestureResponderHandlers,
  NativeTouchEvent,
  ViewStyle,
} from 'react-native';

interface TouchDragOptions {
  /** The thumb under a touch. A touch on none is left to others. */
  findThumb: (touch: NativeTouchEvent) => number | undefined;
  onGrab?: (thumb: number) => void;
  /** Called with the way to the right since the thumb was grabbed. */
  onMove: (thumb: number, distance: number) => void;
  /** Called also when the system takes the touch away. */
  onRelease: (thumb: number) => void;
}

/** The style of what is dragged: keeps a browser from scrolling or marking texts meanwhile. */
export const dragSurface = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

interface Hold {
  thumb: number;
  startX: number;
}

/** Lets fingers drag thumbs sideways, each finger its own. */
export function createTouchDrag({
  findThumb,
  onGrab,
  onMove,
  onRelease,
}: TouchDragOptions): GestureResponderHandlers {
  const holds = new Map<NativeTouchEvent['identifier'], Hold>();
  let surface: NativeTouchEvent['target'] | undefined;

  const isHeld = (thumb: number) => [...holds.values()].some((hold) => hold.thumb === thumb);

  const grab = (touch: NativeTouchEvent) => {
    // While a thumb is held, touches come in from all over the screen.
    const thumb = touch.target === surface ? findThumb(touch) : undefined;
    if (thumb === undefined || isHeld(thumb)) return;
    holds.set(touch.identifier, { thumb, startX: touch.pageX });
    onGrab?.(thumb);
  };

  const release = ({ identifier }: Pick<NativeTouchEvent, 'identifier'>) => {
    const hold = holds.get(identifier);
    if (!hold) return;
    holds.delete(identifier);
    onRelease(hold.thumb);
  };

  return {
    onStartShouldSetResponder: ({ nativeEvent }) => findThumb(nativeEvent) !== undefined,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      surface = nativeEvent.target;
      // Keeps Android's lists from taking the touch for scrolling.
      return true;
    },
    onResponderTerminationRequest: () => false,
    onResponderStart: ({ nativeEvent }) => nativeEvent.changedTouches.forEach(grab),
    onResponderMove: ({ nativeEvent }) => {
      for (const { identifier, pageX } of nativeEvent.changedTouches) {
        const hold = holds.get(identifier);
        if (hold) onMove(hold.thumb, pageX - hold.startX);
      }
    },
    onResponderEnd: ({ nativeEvent }) => nativeEvent.changedTouches.forEach(release),
    onResponderTerminate: () => {
      for (const identifier of [...holds.keys()]) release({ identifier });
    },
  };
}
