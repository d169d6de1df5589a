import type { ScaledSize, ViewStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';

/** From the edges of the page to the holder, and from there to the card. */
const EDGE = 20;
/** What a wide card leaves free at its other side. */
const FAR_EDGE = 12;

const edges = {
  TOP_LEFT: { top: EDGE, left: EDGE },
  TOP_RIGHT: { top: EDGE, right: EDGE },
  TOP_CENTER: { top: EDGE },
  BOTTOM_LEFT: { bottom: EDGE, left: EDGE },
  BOTTOM_RIGHT: { bottom: EDGE, right: EDGE },
  BOTTOM_CENTER: { bottom: EDGE },
};

export type BannerPosition = keyof typeof edges;

/** The style of what holds a card of this width in its place over the page. */
export function getBannerPlace(
  position: BannerPosition,
  cardWidth: number,
  window: Pick<ScaledSize, 'width'>,
): ViewStyle {
  const width = Math.min(cardWidth + 2 * EDGE, window.width - FAR_EDGE);
  const isCentered = position.endsWith('CENTER');
  return {
    padding: EDGE,
    width,
    ...(isWeb()
      ? // Phones know no such position.
        { position: 'fixed' as 'absolute', zIndex: 10000 }
      : { position: 'absolute' }),
    ...edges[position],
    ...(isCentered && { left: (window.width - width) / 2 }),
  };
}
