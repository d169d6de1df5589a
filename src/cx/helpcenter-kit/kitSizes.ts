import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

const { m } = appResources.spacing;
const screenWidth = ZNKUtil.getScreenWidth();
const screenHeight = ZNKUtil.getScreenHeight();

/** What the kit measures by the screen, as it was when the kit was loaded. */
export const kitSizes = {
  categoryTileWidth: 0.3 * screenWidth,
  popupTileWidth: 0.28 * screenWidth,
  popupListMaxHeight: 510,
  searchResultsHeight: screenHeight - 228,
  searchUnavailableHeight: screenHeight - 150,
  bannerWidth: screenWidth,
  bannerHeight: 168,
  transactionCardWidth: screenWidth - 2 * m,
  transactionInterval: screenWidth - m,
  pointerOffset: screenWidth / 2 - 32,
};
