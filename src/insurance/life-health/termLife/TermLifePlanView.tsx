import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SectionButton } from '@/booking-form/page/SectionButton';
import type { TermLifePageTracking } from '@/insurance/life-health/termLife/TermLifePageTracking';
import type { TermLifeFormData } from '@/insurance/life-health/termLife/termLifeForm';
import { DocumentIcon } from '@/insurance/plan-detail/DocumentIcon';
import { PlanTnCList } from '@/insurance/plan-detail/PlanTnCList';
import { InsuranceProductBanner } from '@/insurance/product-form/InsuranceProductBanner';
import { openLinkInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { LANDING_PAGE_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type {
  InsurancePlanDetailData,
  InsurancePlanMoreBenefit,
} from '@/insurance/shared/insurancePlanDetail';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { TermLifeCoverageExclusion } from './TermLifeCoverageExclusion';
import { TermLifeLinkRow } from './TermLifeLinkRow';
import { TermLifePlanOverview } from './TermLifePlanOverview';
import { TermLifePlanPicker } from './TermLifePlanPicker';
import { TermLifeProductHeader } from './TermLifeProductHeader';

type PickerProps = ComponentProps<typeof TermLifePlanPicker>;

interface TermLifePlanViewProps extends Omit<PickerProps, 'data' | 'activePlan'> {
  data: TermLifeFormData;
  planListInfo: PickerProps['data'];
  selectedPlan?: InsurancePlan;
  /** That of the chosen plan. */
  planDetailInfo?: InsurancePlanDetailData;
  /** Letting go of the page now moves to the lower section. */
  isPulling: boolean;
  scrollToBelow: () => void;
  tracking: TermLifePageTracking;
}

/** The upper section: what term life is, and all about the plans. */
export function TermLifePlanView({
  data,
  planListInfo,
  selectedPlan,
  planDetailInfo,
  isPulling,
  scrollToBelow,
  tracking,
  ...choice
}: TermLifePlanViewProps) {
  return (
    <>
      <TermLifeProductHeader
        title={data.productName}
        description={data.productDescription}
        citizen={data.citizenDescription}
        imageUrl={data.insurerLogo}
        deepLink="quorvanta://insurance/health/TERM_LIFE"
        tracking={tracking}
      />
      <InsuranceProductBanner type={LANDING_PAGE_TYPE.TERM_LIFE_BANNER_V2} />
      <TermLifePlanPicker {...choice} data={planListInfo} activePlan={selectedPlan?.planId} />
      {planDetailInfo && (
        <>
          <TermLifePlanOverview planDetailInfo={planDetailInfo} tracking={tracking} />
          <TermLifeCoverageExclusion planDetailInfo={planDetailInfo} />
          <PlanDocuments planDetailInfo={planDetailInfo} tracking={tracking} />
        </>
      )}
      <SectionButton to="below" isPulling={isPulling} onPress={scrollToBelow} />
    </>
  );
}

type PlanDocumentsProps = Required<Pick<TermLifePlanViewProps, 'planDetailInfo' | 'tracking'>>;

function PlanDocuments({ planDetailInfo, tracking }: PlanDocumentsProps) {
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const { insurancePlanCoverageMore, insurancePlanTnC } = planDetailInfo;
  const summary: InsurancePlanMoreBenefit | undefined =
    insurancePlanCoverageMore?.coverageMoreBenefitList?.[0];
  const openSummary = useOpeningPress(() => {
    tracking.trackClickProductSummary();
    openLinkInAppBrowser(summary?.coverageMoreLinkUrl);
  });
  return (
    <>
      {summary?.coverageMoreLinkText && (
        <TermLifeLinkRow
          title={summary.coverageMoreLinkText}
          icon={<InfoIcon accentColor={color.uiBluePrimary} />}
          style={styles.row}
          onPress={openSummary}
        />
      )}
      {insurancePlanTnC && (
        <>
          <TermLifeLinkRow
            title={getText('ins_plan_detail_tnc_tnc')}
            icon={<DocumentIcon accentColor={color.uiBluePrimary} />}
            style={styles.row}
            onPress={() => {
              if (areTermsOpen) return;
              tracking.trackClickTNC();
              setAreTermsOpen(true);
            }}
          />
          <ModalWithHeader
            isVisible={areTermsOpen}
            title={getText('ins_term_life_new_tnc_modal_title')}
            themeColor={color.brandKarvelBlue}
            onCloseButtonPress={() => setAreTermsOpen(false)}
          >
            <PlanTnCList
              showTnCTitle
              insurancePlanTnC={insurancePlanTnC}
              onOpenTncLink={openLinkInAppBrowser}
            />
          </ModalWithHeader>
        </>
      )}
    </>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({ row: { marginBottom: spacing.xs, borderRadius: 0 } });
