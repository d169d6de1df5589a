import type { ReactNode } from 'react';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { ScreenComponent } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { InsurancePlanDetailView } from './InsurancePlanDetailView';
import { openContact } from './openContact';
import { openPlanLink } from './openPlanLink';
import { PlanClaimContactList } from './PlanClaimContactList';
import { PlanCoverageList } from './PlanCoverageList';
import { PlanModal } from './PlanModal';
import { PlanTnCList } from './PlanTnCList';

/** A screen with a part of what is known of the plan that a link names. */
const createPlanModal = (
  title: TextKey,
  draw: (detail: InsurancePlanDetailData) => ReactNode,
): ScreenComponent =>
  Object.assign(
    wrapScreen(({ navigation }: NavigationProps) => (
      <PlanModal
        title={title}
        insurancePlanId={navigation.getParam('insurancePlanId')}
        onClose={navigation.goBack}
      >
        {draw}
      </PlanModal>
    )),
    { navigationOptions: { header: null } },
  );

const getPadding = () => ({ paddingBottom: ZNKUtil.getBottomInsetHeight() });

export const ModalPlanDetail = createPlanModal('ins_modal_plan_detail_title', (detail) => (
  <InsurancePlanDetailView insurancePlanDetail={detail} />
));

export const ModalPlanTnC = createPlanModal('ins_modal_plan_tnc_title', ({ insurancePlanTnC }) => (
  <PlanTnCList
    insurancePlanTnC={insurancePlanTnC}
    onOpenTncLink={openPlanLink}
    contentContainerStyle={getPadding()}
  />
));

export const ModalPlanCoverage = createPlanModal(
  'ins_modal_plan_coverage_title',
  ({ insurancePlanCoverageList, insurancePlanCoverageMore }) => (
    <PlanCoverageList
      insurancePlanCoverageList={insurancePlanCoverageList}
      insurancePlanCoverageMore={insurancePlanCoverageMore}
      onOpenMoreCoverageLink={openPlanLink}
      contentContainerStyle={{ paddingTop: appResources.spacing.s, ...getPadding() }}
    />
  ),
);

export const ModalPlanClaim = createPlanModal(
  'ins_modal_plan_claim_title',
  ({ insurancePlanTnC }) => (
    <PlanClaimContactList
      insurancePlanTnC={insurancePlanTnC}
      onOpenClaimLink={openPlanLink}
      onPressContactInfo={openContact}
      contentContainerStyle={getPadding()}
    />
  ),
);
