import { R } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

/** The width of a card of the carousel, which lets its neighbours peek in. */
export const getWidthCard = () => Math.ceil(ZNKUtil.getScreenWidth()) - 4 * R.spacing.m;
