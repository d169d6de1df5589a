import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { isDrawnUnderStatusBar } from '@/platform/isDrawnUnderStatusBar';
import { isAndroid } from '@/platform/operatingSystem';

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
