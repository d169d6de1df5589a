import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BookingCardListLoading } from '@/cx/contactUs/BookingCardListLoading';
import { BookingFilterBar } from '@/cx/contactUs/filter/BookingFilterBar';
import { BacklogAnnouncement } from '@/cx/contactUs/notices/BacklogAnnouncement';
import { HeadlineWithNotices } from '@/cx/contactUs/notices/HeadlineWithNotices';
import { SelfServiceEntryPointProvider } from '@/cx/contactUs/SelfServiceEntryPointProvider';
import type { useCardCarousel } from '@/cx/contactUs/useCardCarousel';
import { USER_ACCESS } from '@/cx/shared/cxConstants';
import { generateKeyCopy } from '@/cx/shared/cxUtils';
import { MaintenanceBanner } from '@/cx/shared/MaintenanceBanner';
import { KZPrimitives } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import type { CompatNavigation } from '@/shared/navigation/types';
import { KeptPlace } from '@/shared/pageState/KeptPlace';
import { BookingCardCarousel } from './BookingCardCarousel';
import { BookingCardIndicator } from './BookingCardIndicator';
import { ContactUsHeader } from './ContactUsHeader';
import { OtherChannelsPanel } from './OtherChannelsPanel';
import type { ContactUsLanding } from './useContactUsLandingPage';

interface ContactUsLandingContentProps {
  navigation: CompatNavigation;
  landing: ContactUsLanding;
  carousel: ReturnType<typeof useCardCarousel>;
}

/** The contact-us page of a customer who can reach customer service in some way. */
export function ContactUsLandingContent({
  navigation,
  landing,
  carousel,
}: ContactUsLandingContentProps) {
  const { maintenance, userAccess, customerPriorityIndicator, fetchingContactUs } = landing;
  const { bookingCardCRText, otherChannelMaintenanceCRText, backlogAnnouncementEnabled } = landing;
  const priorityLabel = customerPriorityIndicator?.priorityLabel;
  const customerInfo = useMemo(
    () => ({ customerType: userAccess, priorityLabel }),
    [userAccess, priorityLabel],
  );
  const isUnderMaintenance = !(
    maintenance.enableCallAction &&
    maintenance.enableChatAction &&
    maintenance.enableEmailAction
  );

  return (
    <SelfServiceEntryPointProvider>
      <AndroidStatusBar
        backgroundColor={landing.statusBarColor}
        barStyle={landing.statusBarStyle}
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <HeadlineWithNotices
          navigation={navigation}
          customerInfo={customerInfo}
          transactionList={landing.listTransaction}
        >
          {isUnderMaintenance && (
            <View style={styles.maintenance}>
              <MaintenanceBanner
                titleKey={generateKeyCopy('title', maintenance)}
                descriptionKey={generateKeyCopy(
                  'description',
                  maintenance,
                  userAccess === USER_ACCESS.PRIORITY_CONTACT_US,
                )}
                otherChannelMaintenanceCRText={otherChannelMaintenanceCRText}
              />
            </View>
          )}
          <ContactUsHeader
            name={landing.userContext?.name}
            tierIndicator={customerPriorityIndicator?.indicator}
            loadingContactUs={landing.loadingContactUs}
          />
        </HeadlineWithNotices>
        <KeptPlace style={styles.cards}>
          {!fetchingContactUs && (
            <BookingFilterBar
              cardFilter={landing.cardFilter}
              setCardFilter={landing.setCardFilter}
              listTransaction={landing.listTransaction}
              trackFunctionBySectionName={landing.trackFunctionBySectionName}
              handleGotoFirstItem={carousel.handleGotoFirstItem}
              disabled={landing.isSomeSubmissionMutating}
            />
          )}
          {fetchingContactUs ? (
            <BookingCardListLoading />
          ) : (
            <BookingCardCarousel
              flatListRef={carousel.flatListRef}
              viewConfigRef={carousel.viewConfigRef}
              handleUpdateViewableItem={carousel.handleUpdateViewableItem}
              handlePressFaq={landing.handlePressFaq}
              filteredTransaction={landing.filteredTransaction}
              totalTransaction={landing.listTransaction.length}
              navigation={navigation}
              bookingCardCRText={bookingCardCRText}
              bookingRefundableItemData={landing.bookingRefundableItemData}
              errorBookingRefundableItemData={landing.errorBookingRefundableItemData}
              fetchingBookingRefundableItemData={landing.fetchingBookingRefundableItemData}
              bookingRefundProgressData={landing.bookingRefundProgressData}
              errorBookingRefundProgressData={landing.errorBookingRefundProgressData}
              fetchingBookingProgressData={landing.fetchingBookingProgressData}
              defaultFaqList={landing.defaultFaqList}
              isShowCallButton={landing.isShowCallButton}
              maintenance={maintenance}
              handlePressHelpCenter={landing.handlePressHelpCenter}
              handlePressHelpCenterProduct={landing.handlePressHelpCenterProduct}
              handleOpenCallTray={landing.handleOpenCallTray}
              handleOpenCallTrayFromCtaCard={landing.handleOpenCallTrayFromCtaCard}
              trackFunctionBySectionName={landing.trackFunctionBySectionName}
            />
          )}
        </KeptPlace>
        <View style={styles.afterCards}>
          <BookingCardIndicator
            key={String(fetchingContactUs)}
            bookingIdListLength={fetchingContactUs ? 0 : landing.filteredTransaction.length}
            viewableItem={carousel.viewableItem}
          />
          {backlogAnnouncementEnabled.isEnabled && (
            <BacklogAnnouncement
              title={backlogAnnouncementEnabled.title}
              description={backlogAnnouncementEnabled.description}
            />
          )}
        </View>
        <OtherChannelsPanel landing={landing} />
      </ScrollView>
    </SelfServiceEntryPointProvider>
  );
}

const { primary } = KZPrimitives.KZBrand;
const { spacing } = appResources;
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  maintenance: {
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.xs,
    backgroundColor: primary,
  },
  cards: { backgroundColor: primary },
  // The panel below lies over the end of this area.
  afterCards: { paddingBottom: spacing.m, backgroundColor: primary },
});
