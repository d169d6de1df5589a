import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsChatStarting } from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import type { ContactUsTransaction, ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { CxCallout } from '@/cx/shared/CxCallout';
import { KZButton, KZPrimitives, KZText } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ContactUsChatEntryPointLayoutContext } from './ContactUsChatEntryPointLayoutContext';
import { HaveBIDSection } from './HaveBIDSection';
import { NoBIDSection } from './NoBIDSection';
import { useChatEntryPointPageTracker } from './useChatEntryPointPageTracker';

interface DetailOptions {
  selectedProductBookingData: ContactUsTransaction[];
  navigation: CompatNavigation;
}

function useProductDetailView({ navigation, selectedProductBookingData }: DetailOptions) {
  const isHaveBID = selectedProductBookingData.length > 0;
  const { setShowInputManualBIDModal } = useContext(ContactUsChatEntryPointLayoutContext);
  const { handleTrackClickInputManualBID } = useChatEntryPointPageTracker({ navigation });
  return {
    isHaveBID,
    isSomeSubmissionMutating: useIsChatStarting(),
    handleToggleModal(isShown: boolean) {
      handleTrackClickInputManualBID(isHaveBID);
      setShowInputManualBIDModal(isShown);
    },
  };
}

interface ProductDetailViewProps extends DetailOptions {
  selectedProduct: ProductCategory;
}

/** Every way to a chat about one product. */
export function ProductDetailView({ selectedProduct, ...options }: ProductDetailViewProps) {
  const { isHaveBID, isSomeSubmissionMutating, handleToggleModal } = useProductDetailView(options);
  const askForBookingId = () => handleToggleModal(true);
  const title = getText('cx_contactus_chat_product_detail_input_bid_section_title');

  return (
    <View testID="frame-product-detail-view">
      {isHaveBID ? (
        <HaveBIDSection selectedProduct={selectedProduct} {...options} />
      ) : (
        <NoBIDSection selectedProduct={selectedProduct} navigation={options.navigation} />
      )}
      {/* The button stands beside the press area: inside it, no screen reader would find it. */}
      <View testID="frame-input-manual-bid-section" style={styles.manual}>
        <ZNKTouchableWrapper
          disabled={isSomeSubmissionMutating}
          accessibilityLabel={title}
          onPress={askForBookingId}
          testID="button-frame-input-manual-bid"
        >
          <View style={styles.manualTexts}>
            {!isHaveBID && (
              <KZText
                variant="uiSmall"
                ink="KZStyleTextInkSecondary"
                testID="label-input-manual-bid-subtitle"
              >
                {getText('cx_contactus_chat_product_detail_input_bid_section_subtitle')}
              </KZText>
            )}
            <KZText variant="uiLarge" testID="label-input-manual-bid-title">
              {title}
            </KZText>
          </View>
        </ZNKTouchableWrapper>
        <View style={styles.manualButton}>
          <KZButton
            role="SECONDARY"
            stretchable
            label={getText('cx_contactus_chat_product_detail_input_bid_section_cta')}
            disabled={isSomeSubmissionMutating}
            onPress={askForBookingId}
            testID="button-input-manual-bid"
          />
        </View>
      </View>
      <CxCallout
        title={getText('cx_contactus_chat_product_detail_callout_title')}
        message={getText('cx_contactus_chat_product_detail_callout_description')}
        testID="frame-product-detail-callout"
      />
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  manual: { flexDirection: 'row', alignItems: 'center', paddingRight: KZSize.lg },
  manualTexts: {
    flex: 1,
    justifyContent: 'center',
    gap: KZSize.xs,
    paddingVertical: KZSize.lg,
    paddingHorizontal: KZSize.lg,
  },
  manualButton: { minWidth: 76, maxWidth: '50%' },
});
