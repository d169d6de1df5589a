import type { PropsWithChildren } from 'react';
import { createPlanListPage } from '@/insurance/plans/PlanListPage';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { CallOfferFrame } from '@/insurance/telemarketing/CallOfferFrame';
import { PAGE_IDENTIFIER } from '@/insurance/telemarketing/telemarketingPageConstants';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { useHasCallPage } from '../useHasCallPage';
import { CancerPlanListTracking } from './CancerPlanListTracking';

const title = 'ins_cancer_list_page_title';

const Frame = (props: PropsWithChildren<NavigationProps>) => (
  <CallOfferFrame
    {...props}
    pageIdentifier={PAGE_IDENTIFIER.CANCER_INSURANCE}
    isOffered={useHasCallPage() ?? false}
    title={getText(title)}
  />
);

/** The plans against cancer, which are selected in their details. */
export const InsuranceCancerPlanList = createPlanListPage({
  title,
  Tracking: CancerPlanListTracking,
  getRequest: ({ productType, insuranceProductSpec }) => ({
    productType,
    productSubType: null,
    insuranceProductSpec,
  }),
  getDetailParams: (_plan, { productType, insuranceProductSpec }, { agentBookingId }) => ({
    productType,
    productSubType: null,
    ...(insuranceProductSpec ? { insuranceProductSpec } : { agentBookingId }),
  }),
  Empty: () => (
    <InsuranceEmptyState
      Picture={NoPolicyPicture}
      title={getText('ins_cancer_data_not_available')}
    />
  ),
  needsList: true,
  hasBottomInset: true,
  Frame,
});
