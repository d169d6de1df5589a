import {
  ROUTE_INSURANCE_CLAIM_BENEFIT_DETAIL,
  ROUTE_INSURANCE_CLAIM_DETAIL,
  ROUTE_INSURANCE_CLAIM_DETAIL_STATUS,
  ROUTE_INSURANCE_CLAIM_FORM,
  ROUTE_INSURANCE_CLAIM_FORM_DETAIL,
  ROUTE_INSURANCE_CLAIM_HISTORY,
  ROUTE_INSURANCE_CLAIM_PAYMENT,
  ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT,
  ROUTE_INSURANCE_CLAIM_SELECT_PAYMENT,
  ROUTE_INSURANCE_CLAIM_SELECT_POLICY,
  ROUTE_INSURANCE_CLAIM_SUBMISSION_INFO,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceClaimForm } from './form/InsuranceClaimForm';
import { InsuranceClaimFormDetail } from './form/InsuranceClaimFormDetail';
import { InsuranceClaimPayment } from './payment/InsuranceClaimPayment';
import { InsuranceClaimSelectPayment } from './payment/InsuranceClaimSelectPayment';
import { InsuranceClaimSubmissionInfo } from './payment/InsuranceClaimSubmissionInfo';
import { InsuranceClaimBenefitDetail } from './read/benefit/InsuranceClaimBenefitDetail';
import { InsuranceClaimSelectBenefit } from './read/choose/InsuranceClaimSelectBenefit';
import { InsuranceClaimSelectPolicy } from './read/choose/InsuranceClaimSelectPolicy';
import { InsuranceClaimDetail } from './read/detail/InsuranceClaimDetail';
import { InsuranceClaimDetailStatus } from './read/detail/InsuranceClaimDetailStatus';
import { InsuranceClaimHistory } from './read/history/InsuranceClaimHistory';

export const claimScreens: ScreenMap = {
  [ROUTE_INSURANCE_CLAIM_SELECT_POLICY]: deferScreen(() => InsuranceClaimSelectPolicy),
  [ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT]: deferScreen(() => InsuranceClaimSelectBenefit),
  [ROUTE_INSURANCE_CLAIM_BENEFIT_DETAIL]: deferScreen(() => InsuranceClaimBenefitDetail),
  [ROUTE_INSURANCE_CLAIM_FORM]: deferScreen(() => InsuranceClaimForm),
  [ROUTE_INSURANCE_CLAIM_FORM_DETAIL]: deferScreen(() => InsuranceClaimFormDetail),
  [ROUTE_INSURANCE_CLAIM_HISTORY]: deferScreen(() => InsuranceClaimHistory),
  [ROUTE_INSURANCE_CLAIM_PAYMENT]: deferScreen(() => InsuranceClaimPayment),
  [ROUTE_INSURANCE_CLAIM_SELECT_PAYMENT]: deferScreen(() => InsuranceClaimSelectPayment),
  [ROUTE_INSURANCE_CLAIM_SUBMISSION_INFO]: deferScreen(() => InsuranceClaimSubmissionInfo),
  [ROUTE_INSURANCE_CLAIM_DETAIL]: deferScreen(() => InsuranceClaimDetail),
  [ROUTE_INSURANCE_CLAIM_DETAIL_STATUS]: deferScreen(() => InsuranceClaimDetailStatus),
};
