import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { PreIssuanceBookingDetail } from './PreIssuanceBookingDetail';
import { PreIssuanceContactDetail } from './PreIssuanceContactDetail';
import { PreIssuanceInsuranceList } from './PreIssuanceInsuranceList';
import { PreIssuanceInsuredList } from './PreIssuanceInsuredList';
import { PreIssuancePriceDetail } from './PreIssuancePriceDetail';
import type { InvoiceRendering, ReviewData } from './reviewRecords';
import { REVIEW_BACKGROUND } from './reviewStyles';

interface PreIssuanceReviewProps {
  reviewData?: ReviewData;
  invoiceRendering?: InvoiceRendering;
}

/** What was bought, for whom, for which booking, and what it costs. */
export function PreIssuanceReview({ reviewData, invoiceRendering }: PreIssuanceReviewProps) {
  if (!reviewData || !invoiceRendering) return null;
  const { startDate, endDate, bookingTitle } = reviewData;
  return (
    <View style={styles.page}>
      <Section title="ins_itinerary_pre_issuance_your_insurance">
        <PreIssuanceInsuranceList insuranceList={reviewData.insuranceList} />
      </Section>
      {reviewData.showYourBooking && (
        <Section title="ins_itinerary_pre_issuance_booking_section">
          <PreIssuanceBookingDetail
            startDate={startDate}
            endDate={endDate}
            bookingTitle={bookingTitle}
          />
        </Section>
      )}
      <Section title="ins_itinerary_pre_issuance_insured_section">
        <PreIssuanceInsuredList
          insuranceInsuredPersonList={reviewData.insuranceInsuredPersonList}
        />
      </Section>
      <Section title="trip_booking_form_contact_details">
        <PreIssuanceContactDetail contact={reviewData.insuranceBookingContact} />
      </Section>
      <Section title="trip_booking_form_price_details">
        <PreIssuancePriceDetail invoiceRendering={invoiceRendering} />
      </Section>
    </View>
  );
}

const Section = ({ title, children }: PropsWithChildren<{ title: TextKey }>) => (
  <>
    <ZNKText variant="title-2" accessibilityRole="header" style={styles.title}>
      {getText(title)}
    </ZNKText>
    {children}
  </>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  page: { paddingBottom: spacing.m, backgroundColor: REVIEW_BACKGROUND },
  title: { marginTop: spacing.l, marginBottom: spacing.s, marginHorizontal: spacing.m },
});
