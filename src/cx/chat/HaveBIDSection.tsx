import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsChatStarting } from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import type { ContactUsTransaction, ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { FindBookingPicture } from '@/kits/common/pictures/FindBookingPicture';
import { KZDivider, KZPrimitives, KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ChatBookingCard } from './ChatBookingCard';
import { ChatProductCard } from './ChatProductCard';
import { useStartChat } from './useStartChat';

interface HaveBIDSectionProps {
  selectedProduct: ProductCategory;
  selectedProductBookingData: ContactUsTransaction[];
  navigation: CompatNavigation;
}

/** Asks which booking a chat is about, or whether it is about none of them. */
export function HaveBIDSection({
  selectedProduct,
  selectedProductBookingData,
  navigation,
}: HaveBIDSectionProps) {
  const { productCategoryName, copsProductId, helpCenterCategoryId } = selectedProduct;
  const isSomeSubmissionMutating = useIsChatStarting();
  const { isLoading, startChat } = useStartChat({
    navigation,
    about: { isHaveBID: 'TRUE', productType: helpCenterCategoryId },
  });

  return (
    <View testID="frame-have-bid-section">
      <View style={styles.header}>
        <FindBookingPicture width={80} height={80} />
        <View style={styles.headerTexts}>
          <KZText variant="uiLarge" testID="label-have-bid-title">
            {getText('cx_contactus_chat_product_detail_have_bid_section_title')}
          </KZText>
          <KZText
            variant="paragraphSmall"
            ink="KZStyleTextInkSecondary"
            numberOfLines={2}
            testID="label-have-bid-description"
          >
            {getText('cx_contactus_chat_product_detail_have_bid_section_description')}
          </KZText>
        </View>
      </View>
      {selectedProductBookingData.map(({ bookingData }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a booking that is still being made has no id.
        <Fragment key={`${bookingData.bookingId}-${index}`}>
          {index > 0 && <KZDivider type="SUBTLE" />}
          <ChatBookingCard
            navigation={navigation}
            bookingData={bookingData}
            index={index}
            disabled={isSomeSubmissionMutating}
          />
        </Fragment>
      ))}
      <View style={styles.general}>
        <KZText variant="uiLarge" testID="label-general-product-title">
          {getText('cx_contactus_chat_product_detail_have_bid_general_product_title')}
        </KZText>
        <KZText
          variant="uiNormal"
          ink="KZStyleTextInkSecondary"
          testID="label-general-product-subtitle"
        >
          {getText('cx_contactus_chat_product_detail_have_bid_general_product_subtitle')}
        </KZText>
      </View>
      <ChatProductCard
        {...selectedProduct}
        productCategoryName={`${productCategoryName} ${getText('cx_contactus_chat_product_detail_title_suffix')}`}
        index={0}
        disabled={isSomeSubmissionMutating}
        isLoading={isLoading}
        onPress={() => startChat({ productLabel: productCategoryName, copsProductId })}
      />
      <KZDivider type="SUBTLE" />
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: KZSize.md, padding: KZSize.lg },
  headerTexts: { flex: 1, gap: KZSize.xs },
  general: { gap: KZSize.xs, paddingTop: KZSize.xl, paddingHorizontal: KZSize.lg },
});
