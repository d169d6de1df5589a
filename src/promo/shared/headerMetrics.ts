import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { deviceInfo } from '@/platform/deviceInfo';
import { isAndroid } from '@/platform/operatingSystem';

/** From this version on Android lays screens under its status bar. */
const ANDROID_EDGE_TO_EDGE = 35;

export const isDrawnUnderStatusBar = () =>
  isAndroid() && Number(deviceInfo.getPlatformVersion()) >= ANDROID_EDGE_TO_EDGE;

/** What an Android phone's status bar covers of the screens. */
export const getCoveredHeight = () =>
  isDrawnUnderStatusBar() ? ZNKUtil.getRawStatusBarHeight() : 0;

/** The room that the headers of promotions leave free at their top. */
export function getHeaderPaddingTop(): number {
  if (ZNKUtil.isIphoneX()) return ZNKUtil.getNavBarHeight();
  return isAndroid() ? getCoveredHeight() : appResources.spacing.s;
}

/** The height of these headers, with that room. */
export const getHeaderHeight = () => ZNKUtil.getAppBarHeight() + getCoveredHeight();
