import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ProductCategory } from '@/cx/contactUs/data/contactUsData';
import type { TrackBySectionName } from '@/cx/contactUs/landing/useContactUsTracking';
import { ContactUsBottomTray } from '@/cx/shared/ContactUsBottomTray';
import { ContactUsTrayHeader } from '@/cx/shared/ContactUsTrayHeader';
import { KZDivider, KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ProductSelectButton } from './ProductSelectButton';
import { ProductSelectItem } from './ProductSelectItem';
import { useNoBIDProductSelect } from './useNoBIDProductSelect';

interface NoBIDProductSelectTrayProps {
  showSelectProduct: boolean;
  setShowSelectProduct: (isShown: boolean) => void;
  selectedProduct: ProductCategory | null;
  setSelectedProduct: (product: ProductCategory | null) => void;
  selectableProductList?: ProductCategory[];
  /** Asks for the microphone and starts the call. */
  handleCall: (askPermission: boolean) => void;
  /** From the wish to call until it has come true or failed. */
  isCallStarting: boolean;
  trackFunctionBySectionName: TrackBySectionName;
}

/** Asks what a call is about that isn't about a booking. */
export function NoBIDProductSelectTray({
  showSelectProduct,
  setShowSelectProduct,
  selectedProduct,
  setSelectedProduct,
  selectableProductList = [],
  handleCall,
  isCallStarting,
  trackFunctionBySectionName,
}: NoBIDProductSelectTrayProps) {
  const { KZComponents } = useKZTheme();
  const tray = useNoBIDProductSelect({
    selectedProduct,
    setSelectedProduct,
    setShowSelectProduct,
    trackFunctionBySectionName,
  });
  const [callButtonHeight, setCallButtonHeight] = useState(0);
  const products = selectableProductList.filter((product) => product.productCategoryName);

  return (
    <ContactUsBottomTray
      isFullPage
      isVisible={showSelectProduct}
      maxHeight={ZNKUtil.getScreenHeight()}
      scrollEnabled={false}
      onDismiss={tray.handleCloseProductSelect}
    >
      <View onLayout={({ nativeEvent }) => tray.setHeaderHeight(nativeEvent.layout.height)}>
        <ContactUsTrayHeader
          title={getText('cx_contactus_title_no_bid_product_select')}
          subtitle={getText('cx_contactus_subtitle_no_bid_product_select')}
          titleTextColor="KZStyleTextInkPrimary"
          subTitleTextColor="KZStyleTextInkSecondary"
          containerBackgroundColor={appResources.color.uiLightPrimary}
          closeButtonColor={appResources.color.darkPrimary}
          isScrolled={tray.isBGScrollTriggered}
          onDismiss={tray.handleCloseProductSelect}
        />
      </View>
      <ScrollView
        style={{ height: tray.scrollViewHeight }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => tray.setYScrollOffset(nativeEvent.contentOffset.y)}
      >
        {products.map((product, index) => (
          <Fragment key={product.productCategoryId}>
            {index > 0 && <KZDivider type="SUBTLE" />}
            <ProductSelectItem
              index={index}
              productCategoryName={product.productCategoryName}
              productCategoryImageUrl={product.productCategoryImageUrl}
              selected={selectedProduct?.productCategoryName === product.productCategoryName}
              onPress={() => tray.handleSelectProduct(product)}
            />
          </Fragment>
        ))}
      </ScrollView>
      <View
        testID="frame-product-select-action"
        onLayout={({ nativeEvent }) => tray.setFooterHeight(nativeEvent.layout.height)}
        style={[
          styles.footer,
          {
            paddingBottom: ZNKUtil.getBottomInsetHeight() || KZSize.lg,
            borderTopColor: KZComponents.KZStyleLineBordercolorSubtle,
            backgroundColor: selectedProduct
              ? KZComponents.KZStyleSurfaceBgcolorHighlight
              : KZComponents.KZStyleSurfaceBgcolorInventory,
          },
        ]}
      >
        <ProductSelectButton
          testId="close-product-select"
          variant={ProductSelectButton.Variant.SECONDARY}
          label={getText('cx_contactus_label_back_no_bid_product_select')}
          disabled={isCallStarting}
          onPress={tray.handleCloseProductSelect}
          style={{ minHeight: callButtonHeight }}
        />
        <ProductSelectButton
          testId="call-now-product-select"
          label={getText('cx_contactus_label_button_call_now_no_bid_product_select')}
          disabled={!selectedProduct}
          loading={isCallStarting}
          onPress={() => handleCall(true)}
          onLayout={({ nativeEvent }) => setCallButtonHeight(nativeEvent.layout.height)}
        />
      </View>
    </ContactUsBottomTray>
  );
}

const { KZSize, KZStroke } = KZPrimitives;
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    width: '100%',
    gap: KZSize.sm,
    padding: KZSize.lg,
    borderTopWidth: KZStroke.sm,
  },
});
