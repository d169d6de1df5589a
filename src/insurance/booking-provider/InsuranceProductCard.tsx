/*
 * Shows one plan as a summary card whose footer opens its details. The type of booking decides
 * whether that is the coverage modal or a modal with the full add-on view. Both modals hang on a
 * single state, so at most one is visible, and closing either resets it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BOOKING_TYPE } from '@/insurance/shared/insuranceConstants';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { CoverageModal } from './CoverageModal';
import type { InsuranceBookingTracking } from './InsuranceBookingTracking';
import type {
  InsuranceProductInfo,
  InsuranceProductInformation,
} from './insuranceProductInformation';
import { footerTextStyle, PlanSummaryCard } from './PlanSummaryCard';
import { SpeedyPlanDetailView } from './SpeedyPlanDetailView';

interface InsuranceProductCardProps extends InsuranceProductInformation {
  productInfo: InsuranceProductInfo;
  tracking?: InsuranceBookingTracking;
}

/** One of the insured plans, where the products of a booking stand side by side. */
export function InsuranceProductCard({
  productInfo,
  insuranceBookingProductInformation,
  tracking,
}: InsuranceProductCardProps) {
  // What remains in plan is spread onto PlanSummaryCard, so a field must be taken out here if the
  // card shouldn't receive it.
  const { insurancePlanId, productIcon, buttonTitle, ...plan } = productInfo;
  const { bookingType, insuranceSpecSpeedy } =
    insuranceBookingProductInformation?.insuranceBookingPageSpec ?? {};
  // Undefined means that both modals are closed.
  const [opened, setOpened] = useState<'coverage' | 'addOn'>();
  const close = () => setOpened(undefined);

  // Just the coverage branch is tracked as a click on see coverage; the add-on opens without that
  // event.
  const openDetails = () => {
    if (bookingType === BOOKING_TYPE.ADDON_WITHOUT_CONTEXT) {
      setOpened('addOn');
    } else {
      tracking?.trackSeeCoverageClick();
      setOpened('coverage');
    }
  };
  // The spoken label joins button title and plan name, so that neighbouring cards with the same
  // button can be told apart. A missing part is left out together with its comma.
  return (
    <View style={styles.band}>
      <PlanSummaryCard
        {...plan}
        icon={<CdnImage source={{ uri: productIcon }} resizeMode="contain" style={styles.icon} />}
        footer={<ZNKText style={footerTextStyle}>{buttonTitle}</ZNKText>}
        footerLabel={[buttonTitle, plan.planName].filter(Boolean).join(', ')}
        onFooterPress={openDetails}
      />
      <CoverageModal
        isVisible={opened === 'coverage'}
        insurancePlanId={insurancePlanId}
        onClose={close}
      />
      <ModalWithHeader
        isVisible={opened === 'addOn'}
        title={plan.planName}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={close}
      >
        <SpeedyPlanDetailView
          specId={insuranceSpecSpeedy?.generalSpecId ?? undefined}
          insurancePlanId={insurancePlanId}
        />
      </ModalWithHeader>
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it while
 * rendering, after the module has been evaluated.
 */
const { color } = appResources;

const styles = StyleSheet.create({
  band: { flexGrow: 1, backgroundColor: color.brandKarvelBlue },
  icon: { width: 16, height: 16 },
});
