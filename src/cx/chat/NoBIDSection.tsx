import { StyleSheet, View } from 'react-native';
import { useIsChatStarting } from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import type { ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { FindBookingPicture } from '@/kits/common/pictures/FindBookingPicture';
import { KZButton, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import type { CompatNavigation } from '@/shared/navigation/types';
import { useStartChat } from './useStartChat';

interface NoBIDSectionProps {
  selectedProduct: ProductCategory;
  navigation: CompatNavigation;
}

/** Offers a chat about a product of which the customer has no booking. */
export function NoBIDSection({ selectedProduct, navigation }: NoBIDSectionProps) {
  const { KZComponents } = useKZTheme();
  const { copsProductId, productCategoryName, helpCenterCategoryId } = selectedProduct;
  const isSomeSubmissionMutating = useIsChatStarting();
  const { isLoading, startChat } = useStartChat({
    navigation,
    about: { isHaveBID: 'FALSE', productType: helpCenterCategoryId },
  });

  return (
    <View
      testID="frame-no-bid-section"
      style={[styles.card, { borderColor: KZComponents.KZStyleLineBordercolorSubtle }]}
    >
      <FindBookingPicture width={180} height={180} />
      <KZText variant="titleSmall" style={styles.centred} testID="label-no-bid-title">
        {getText('cx_contactus_chat_product_detail_no_bid_title')}
      </KZText>
      <KZText
        variant="paragraphNormal"
        ink="KZStyleTextInkSecondary"
        style={styles.centred}
        testID="label-no-bid-description"
      >
        {getText('cx_contactus_chat_product_detail_no_bid_description')}
      </KZText>
      <View>
        <KZButton
          size="LARGE"
          label={getText('cx_contactus_chat_product_detail_no_bid_cta')}
          TrailingIcon={ChevronRightIcon}
          loading={isLoading}
          disabled={isSomeSubmissionMutating}
          onPress={() => startChat({ copsProductId, productLabel: productCategoryName })}
          testID="button-submit-pre-interaction-cta"
        />
      </View>
    </View>
  );
}

const { KZRadius, KZSize, KZStroke } = KZPrimitives;
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: KZSize.sm,
    margin: KZSize.lg,
    padding: KZSize.lg,
    borderWidth: KZStroke.sm,
    borderRadius: KZRadius.lg,
  },
  centred: { textAlign: 'center' },
});
