/*
 * Shows the insured plan as a summary card with a fixed shield icon and a footer that opens the
 * coverage modal. Plan data comes straight from the booking product, and the plan id for the modal
 * from its page spec. A press on the footer is tracked and then opens the modal, whose state lives
 * here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CoverageModal } from './CoverageModal';
import type { InsuranceBookingTracking } from './InsuranceBookingTracking';
import type { InsuranceProductInformation } from './insuranceProductInformation';
import { footerTextStyle, PlanSummaryCard } from './PlanSummaryCard';

interface InsuranceProductSummaryCardProps extends InsuranceProductInformation {
  tracking?: InsuranceBookingTracking;
}

/** The insured plan, where the products of a booking stand below each other. */
export function InsuranceProductSummaryCard({
  insuranceBookingProductInformation = {},
  tracking,
}: InsuranceProductSummaryCardProps) {
  // With no product information the default leaves these fields undefined, and the card still
  // renders with empty texts.
  const { insuranceBookingPageSpec, productType, planDescription, ...plan } =
    insuranceBookingProductInformation;
  const [isOpen, setIsOpen] = useState(false);
  // Tracking is optional, and the modal opens with or without it.
  const openCoverage = () => {
    tracking?.trackSeeCoverageClick();
    setIsOpen(true);
  };
  // For CANCER_VN the description is passed as undefined, which makes PlanSummaryCard leave out
  // that text entirely instead of showing an empty one.
  return (
    <View style={styles.band}>
      <PlanSummaryCard
        icon={<ShieldIcon width={16} height={16} accentColor={color.brandBusinessSuit} />}
        productName={plan.productName}
        providerLogo={plan.providerLogo}
        planName={plan.planName}
        planSubtitle={plan.planSubtitle}
        planDescription={productType === PRODUCT_TYPE.CANCER_VN ? undefined : planDescription}
        footer={
          <ZNKText
            smartKey="ins_booking_product_summary_see_coverage_button"
            style={footerTextStyle}
          />
        }
        onFooterPress={openCoverage}
      />
      <CoverageModal
        isVisible={isOpen}
        insurancePlanId={insuranceBookingPageSpec?.insurancePlanId}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.m,
    backgroundColor: color.brandKarvelBlue,
  },
});
