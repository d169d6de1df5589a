import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

export class HealthPreSearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.HEALTH_INSURANCE_PRE_SEARCH_PAGE;
}
