import type { ReactElement } from 'react';
import { openContact } from '@/insurance/plan-detail/openContact';
import { PlanClaimContactList } from '@/insurance/plan-detail/PlanClaimContactList';
import { PlanCoverageList } from '@/insurance/plan-detail/PlanCoverageList';
import { PlanModal } from '@/insurance/plan-detail/PlanModal';
import { PlanTnCList } from '@/insurance/plan-detail/PlanTnCList';
import { openDocInAppBrowser, openLinkInAppBrowser } from '@/insurance/shared/inAppBrowser';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ZNKContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';

export type PlanSection = 'coverage' | 'terms' | 'claim';

/** The plan of a policy. */
export interface InsuredPlan {
  insurancePlanId?: string | number;
  /** Only of a policy that came with a meal. */
  insuranceBundleEatsId?: string | number;
}

interface PlanSectionModalProps extends InsuredPlan {
  section: PlanSection;
  onClose: () => void;
}

/** Fills a modal with a part of what is known of a plan. */
export function PlanSectionModal({ section, onClose, ...plan }: PlanSectionModalProps) {
  const { title, foodTitle, draw } = sections[section];
  const isFood = Boolean(plan.insuranceBundleEatsId);
  return (
    <ZNKContainer>
      <PlanModal {...plan} title={isFood ? foodTitle : title} onClose={onClose}>
        {(detail) => draw(detail, isFood ? openLinkInAppBrowser : openDocInAppBrowser)}
      </PlanModal>
    </ZNKContainer>
  );
}

interface SectionLook {
  title: TextKey;
  foodTitle: TextKey;
  draw: (detail: InsurancePlanDetailData, openLink: (url: string) => void) => ReactElement;
}

const getPadding = () => ({
  paddingTop: appResources.spacing.s,
  paddingBottom: ZNKUtil.getBottomInsetHeight(),
});

const sections: Record<PlanSection, SectionLook> = {
  coverage: {
    title: 'ins_modal_plan_coverage_title',
    foodTitle: 'ins_food_certificate_coverage_detail',
    draw: ({ insurancePlanCoverageList, insurancePlanCoverageMore }, openLink) => (
      <PlanCoverageList
        insurancePlanCoverageList={insurancePlanCoverageList}
        insurancePlanCoverageMore={insurancePlanCoverageMore}
        onOpenMoreCoverageLink={openLink}
        contentContainerStyle={getPadding()}
      />
    ),
  },
  terms: {
    title: 'ins_modal_plan_tnc_title',
    foodTitle: 'ins_food_certificate_tnc',
    draw: ({ insurancePlanTnC }, openLink) => (
      <PlanTnCList
        insurancePlanTnC={insurancePlanTnC}
        onOpenTncLink={openLink}
        contentContainerStyle={getPadding()}
      />
    ),
  },
  claim: {
    title: 'ins_modal_plan_claim_title',
    foodTitle: 'ins_food_certificate_claim_detail',
    draw: ({ insurancePlanTnC }, openLink) => (
      <PlanClaimContactList
        insurancePlanTnC={insurancePlanTnC}
        onOpenClaimLink={openLink}
        onPressContactInfo={openContact}
        contentContainerStyle={getPadding()}
      />
    ),
  },
};
