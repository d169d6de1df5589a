import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

const { spacing } = appResources;

export const PADDING_HORIZONTAL = spacing.m;
export const SPACE_BETWEEN_CARD = spacing.s;

/** Of the room beside a row of cards; half the space between two of them comes to it. */
export const LIST_INSET = PADDING_HORIZONTAL - SPACE_BETWEEN_CARD / 2;

/** One card fills the screen's width; of several, the next one peeks in. */
export const cardWidth = (count: number): number => {
  const screenWidth = ZNKUtil.getScreenWidth();
  return count > 1 ? 0.76875 * screenWidth : screenWidth - 2 * PADDING_HORIZONTAL;
};

/** Of a card in every state, so that what follows stays where it is. */
export const TRIP_HEIGHT = 109;
