import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** The width of a card of the carousel, which lets its neighbours peek in. */
export const getWidthCard = () => Math.ceil(ZNKUtil.getScreenWidth()) - 4 * appResources.spacing.m;

/** The least height of a card: most bookings, with all that can be said of them, fit in. */
export const CARD_HEIGHT = 536;
