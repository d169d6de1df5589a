import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import type { TermLifePageTracking } from './TermLifePageTracking';

export interface TermLifePlanTabProps {
  planDetailInfo: InsurancePlanDetailData;
  tracking: TermLifePageTracking;
}
