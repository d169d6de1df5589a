import { InsuranceTracking, type OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { ServiceError } from '@/shared/services/ServiceError';

/** What happens on a list of plans. Each product reports it in its own way. */
export abstract class PlanListTracking extends InsuranceTracking {
  onLoaded(_answer: InsurancePlanListData, screen: OpenedScreen): void {
    this.trackLoadSuccess(screen);
  }

  onFailed(_error: ServiceError, screen: OpenedScreen): void {
    this.trackLoadError(screen);
  }

  /** A plan's details are about to open. */
  abstract onCoverageOpened(plan: InsurancePlan, screen: OpenedScreen): void;

  /** A plan is about to be paid for. */
  onSelected(_plan: InsurancePlan, _screen: OpenedScreen): void {}

  onClosed(): void {
    this.trackBackButton();
  }
}
