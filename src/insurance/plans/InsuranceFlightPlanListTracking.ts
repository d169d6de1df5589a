import type { FunnelFields } from '@/insurance/shared/funnel/funnelFields';
import { getTravelFunnel } from '@/insurance/shared/funnel/getTravelFunnel';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE as PARTNER_PRODUCT } from '@/insurance/shared/insuranceAdjustConstants';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { getShownPlans } from './getShownPlans';
import { PlanListTracking } from './PlanListTracking';

/** The fields of a search, with the countries as a text. */
function getFunnel(screen: OpenedScreen, planName?: string): FunnelFields {
  const { insuranceSpecFlight } = screen.getParam<InsuranceProductSpec>('insuranceProductSpec', {});
  if (!insuranceSpecFlight) throw new Error('The search lacks its trip.');
  const subType = screen.getParam<string>('productSubType');
  const { segment, adjust } = getTravelFunnel(insuranceSpecFlight, subType, planName);
  const countries = segment.destination_country && JSON.stringify(segment.destination_country);
  return {
    segment: { ...segment, destination_country: countries },
    adjust: { ...adjust, dm_destination_city: countries && JSON.stringify(countries) },
  };
}

export class InsuranceFlightPlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.INSURANCE_SEARCH_RESULT_PAGE;

  trackSegmentAdjustVisit = this.sender((answer: InsurancePlanListData, screen: OpenedScreen) => {
    const plans = getShownPlans(answer);
    if (!plans) return undefined;
    const { segment, adjust } = getFunnel(screen);
    const ids = JSON.stringify(
      plans.map(({ planName }) => getFunnel(screen, planName).segment.fb_content_id),
    );
    return this.trackFunnelVisit('INSURANCE_SEARCHED', {
      segment: { ...segment, fb_content_id: ids },
      adjust: {
        ...adjust,
        dm_product_type: PARTNER_PRODUCT.FLIGHT,
        dm_content_id: JSON.stringify(ids),
      },
    });
  });

  trackSegmentAdjustSelectPlan = this.sender((screen: OpenedScreen, plan: InsurancePlan) =>
    this.trackFunnelStep('INSURANCE_SELECTED', getFunnel(screen, plan.planName), plan.totalPrice),
  );

  onLoaded(answer: InsurancePlanListData, screen: OpenedScreen) {
    super.onLoaded(answer, screen);
    this.trackSegmentAdjustVisit(answer, screen);
  }

  onCoverageOpened(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSeeCoverageClick(plan, PRODUCT_TYPE.FLIGHT);
    this.trackSegmentAdjustSelectPlan(screen, plan);
  }

  onSelected(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSelectPlanClick(plan, PRODUCT_TYPE.FLIGHT);
    this.trackSegmentAdjustSelectPlan(screen, plan);
  }
}
