import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';

const screenWidth = ZNKUtil.getScreenWidth();
const screenHeight = ZNKUtil.getScreenHeight();

/** What the kit measures by the screen, as it was when the kit was loaded. */
export const kitSizes = {
  categoryTileWidth: 0.3 * screenWidth,
  popupTileWidth: 0.28 * screenWidth,
  popupListMaxHeight: 510,
  searchResultsHeight: screenHeight - 228,
  searchUnavailableHeight: screenHeight - 150,
  bannerHeight: 168,
  pointerOffset: screenWidth / 2 - 32,
};
