import { isOnPhone } from './isOnPhone';
import { isiOS } from './operatingSystem';

/** Whether an iPhone draws, and not a browser that shows an iPhone's screens. */
export const isIphone = () => isiOS() && isOnPhone();
