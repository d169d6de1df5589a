import { getAge } from '@/insurance/shared/funnel/funnelFields';
import { getLifeFunnel } from '@/insurance/shared/funnel/getLifeFunnel';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE as PARTNER_PRODUCT } from '@/insurance/shared/insuranceAdjustConstants';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { SumInsuredGroup } from './curatedPlans';
import { SumInsuredTracking } from './SumInsuredTracking';

const getSearch = (screen: OpenedScreen) =>
  screen.getParam<InsuranceProductSpec>('insuranceProductSpec', {}).insuranceSpecLife ?? {};

export class LifePlanListTracking extends SumInsuredTracking {
  pageName = PAGE_NAME.LIFE_INSURANCE_SEARCH_RESULT_PAGE;
  protected readonly productType = PRODUCT_TYPE.LIFE;

  trackSegmentAdjustVisit = this.sender((screen: OpenedScreen) => {
    const { coverageSelected, birthDate } = getSearch(screen);
    const period = coverageSelected?.coverageDuration;
    const age = getAge(birthDate);
    return this.trackFunnelVisit('LIFE_INSURANCE_SEARCHED', {
      segment: { coverage_period: period, age },
      adjust: { dm_product_type: PARTNER_PRODUCT.LIFE, dm_trip_duration: period, dm_qty: age },
    });
  });

  trackSegmentAdjustSelectPlan = this.sender(
    (screen: OpenedScreen, { key }: SumInsuredGroup, { planName, totalPrice }: InsurancePlan) =>
      this.trackFunnelStep(
        'LIFE_INSURANCE_SELECTED',
        getLifeFunnel({ ...getSearch(screen), maximumCoverage: key }, planName),
        totalPrice,
      ),
  );

  onLoaded(screen: OpenedScreen) {
    this.trackLoadSuccess();
    this.trackSegmentAdjustVisit(screen);
  }

  onFailed() {
    this.trackLoadError();
  }

  onCoverageOpened(plan: InsurancePlan, group: SumInsuredGroup, screen: OpenedScreen) {
    this.trackSeeCoverageClick(plan, this.productType);
    this.trackSegmentAdjustSelectPlan(screen, group, plan);
  }

  onSelected(plan: InsurancePlan, group: SumInsuredGroup, screen: OpenedScreen) {
    this.trackSelectPlanClick(plan, this.productType);
    this.trackSegmentAdjustSelectPlan(screen, group, plan);
  }
}
