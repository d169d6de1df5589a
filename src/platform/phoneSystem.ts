import { isOnPhone } from './isOnPhone';
import { isAndroid, isiOS } from './operatingSystem';

/** Whether such a phone draws the screens, and not a browser that shows them as it would. */
export const isAndroidPhone = () => isAndroid() && isOnPhone();
export const isIphone = () => isiOS() && isOnPhone();
