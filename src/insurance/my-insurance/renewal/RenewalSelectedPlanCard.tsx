import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlanSectionModal } from '@/insurance/certificate/sections/PlanSectionModal';
import { PlanBenefitItem } from '@/insurance/shared/PlanBenefitItem';
import { useScaledImageSize } from '@/insurance/shared/useScaledImageSize';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';
import { RenewalSection } from './RenewalSection';
import type { RenewalReviewResponse } from './renewalReview';

interface RenewalSelectedPlanCardProps {
  renewalReviewResponse: RenewalReviewResponse;
  trackSeeDetailsClick: () => void;
}

const LOGO_HEIGHT = 30;

/** The plan that goes on. A press tells what it covers. */
export function RenewalSelectedPlanCard({
  renewalReviewResponse: { planLogo, productName, planBenefitList, planId },
  trackSeeDetailsClick,
}: RenewalSelectedPlanCardProps) {
  const [isOpenModalCoverage, setIsOpenModalCoverage] = useState(false);
  const logoSize = useScaledImageSize(planLogo, LOGO_HEIGHT);
  const close = () => setIsOpenModalCoverage(false);
  const open = () => {
    setIsOpenModalCoverage(true);
    trackSeeDetailsClick();
  };
  return (
    <RenewalSection title={getText('ins_my_insurance_renewal_selected_plan')}>
      <ZNKTouchableWrapper onPress={open}>
        <View style={styles.content}>
          <View style={styles.header}>
            <CdnImage source={{ uri: planLogo }} resizeMode="contain" style={logoSize} />
            <ZNKText variant="ui-small" ink="primary-interactive" style={styles.link}>
              {getText('ins_my_insurance_renewal_see_details')}
            </ZNKText>
          </View>
          <ZNKText variant="title-2">{productName}</ZNKText>
          <View style={styles.divider} />
          {planBenefitList?.map((benefit, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two benefits may be of the same type
            <PlanBenefitItem key={index} item={benefit} />
          ))}
        </View>
      </ZNKTouchableWrapper>
      <FullScreenModal isVisible={isOpenModalCoverage} onCloseButtonPress={close}>
        <PlanSectionModal section="coverage" insurancePlanId={planId} onClose={close} />
      </FullScreenModal>
    </RenewalSection>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  content: { padding: spacing.m },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: LOGO_HEIGHT,
    marginBottom: spacing.s,
  },
  link: { flex: 1, textAlign: 'right' },
  divider: { height: border.width.thin, marginTop: spacing.s, backgroundColor: color.borderSubtle },
});
