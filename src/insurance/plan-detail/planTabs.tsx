import type { ReactNode } from 'react';
import { openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import type { TextKey } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { InsurancePlanDetailTracking } from './InsurancePlanDetailTracking';
import { openContact } from './openContact';
import { openPlanLink } from './openPlanLink';
import { PlanClaimContactList } from './PlanClaimContactList';
import { PlanCoverageList, type PlanDetailListProps } from './PlanCoverageList';
import { PlanTnCList } from './PlanTnCList';

interface PlanTabProps extends PlanDetailListProps {
  insurancePlanDetail: InsurancePlanDetailData;
  tracking?: InsurancePlanDetailTracking;
}

const PlanCoverageTab = ({ insurancePlanDetail, tracking, ...list }: PlanTabProps) => (
  <PlanCoverageList
    {...list}
    insurancePlanCoverageList={insurancePlanDetail.insurancePlanCoverageList}
    insurancePlanCoverageMore={insurancePlanDetail.insurancePlanCoverageMore}
    onOpenMoreCoverageLink={openDocInAppBrowser}
  />
);

function PlanTnCTab({ insurancePlanDetail, tracking, ...list }: PlanTabProps) {
  const readMore = useOpeningPress((url: string) => {
    openPlanLink(url);
    tracking?.trackTncReadMoreClick();
  });
  return (
    <PlanTnCList
      {...list}
      insurancePlanTnC={insurancePlanDetail.insurancePlanTnC}
      showTnCTitle
      onOpenTncLink={readMore}
    />
  );
}

const PlanClaimTab = ({ insurancePlanDetail, tracking, ...list }: PlanTabProps) => (
  <PlanClaimContactList
    {...list}
    insurancePlanTnC={insurancePlanDetail.insurancePlanTnC}
    onOpenClaimLink={openPlanLink}
    onPressContactInfo={openContact}
  />
);

interface PlanTab {
  label: TextKey;
  /** Names it in events. */
  trackedAs: string;
  Tab: (props: PlanTabProps) => ReactNode;
}

export const planTabs: PlanTab[] = [
  { label: 'ins_plan_detail_first_tab_name', trackedAs: 'coverage', Tab: PlanCoverageTab },
  { label: 'ins_plan_detail_second_tab_name', trackedAs: 'tnc', Tab: PlanTnCTab },
  { label: 'ins_plan_detail_third_tab_name', trackedAs: 'claim', Tab: PlanClaimTab },
];
