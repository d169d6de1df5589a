import { useContext, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ProductCategory } from '@/cx/contactUs/data/contactUsData';
import type { TrackBySectionName } from '@/cx/contactUs/landing/useContactUsTracking';
import { EVENT_SOURCE, SECTION_NAME } from '@/cx/shared/cxConstants';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { isiOS } from '@/platform/operatingSystem';

interface NoBIDProductSelectOptions {
  selectedProduct: ProductCategory | null;
  setSelectedProduct: (product: ProductCategory | null) => void;
  setShowSelectProduct: (isShown: boolean) => void;
  trackFunctionBySectionName: TrackBySectionName;
}

/** How far the list may move before the header gets a line, in points. */
const SCROLL_THRESHOLD = 5;

export function useNoBIDProductSelect({
  selectedProduct,
  setSelectedProduct,
  setShowSelectProduct,
  trackFunctionBySectionName,
}: NoBIDProductSelectOptions) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const [isBGScrollTriggered, setIsBGScrollTriggered] = useState(false);
  const safeAreaBottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  const margin = isiOS() ? 16 : ZNKUtil.getRawStatusBarHeight() + safeAreaBottom;
  const { height: windowHeight } = useWindowDimensions();
  const scrollViewHeight =
    windowHeight - ZNKUtil.getBottomInsetHeight() - headerHeight - footerHeight - margin;

  const track = (eventSource: string, label: object) =>
    trackFunctionBySectionName(
      SECTION_NAME.PHONE_NUMBER_TRAY,
      { eventSource, actionLabel: JSON.stringify(label) },
      true,
    );

  function handleSelectProduct(product: ProductCategory): void {
    const { productCategoryId, productCategoryName } = product;
    setSelectedProduct(product);
    track(EVENT_SOURCE.CLICK_SELECT_PRODUCT, { productCategoryId, productCategoryName });
  }

  function handleCloseProductSelect(): void {
    track(EVENT_SOURCE.CLICK_BACK, {
      productCategoryId: selectedProduct?.productCategoryId || null,
      productCategoryName: selectedProduct?.productCategoryName || null,
    });
    setSelectedProduct(null);
    setShowSelectProduct(false);
  }

  return {
    scrollViewHeight,
    isBGScrollTriggered,
    setHeaderHeight,
    setFooterHeight,
    setYScrollOffset: (offset: number) => setIsBGScrollTriggered(offset > SCROLL_THRESHOLD),
    handleSelectProduct,
    handleCloseProductSelect,
  };
}
