import { getHomeFunnel } from '@/insurance/shared/funnel/getHomeFunnel';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_SUB_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { getShownPlans } from './getShownPlans';
import { PlanListTracking } from './PlanListTracking';

const { PROPERTY_DAILY, PROPERTY_PROTECT } = PRODUCT_SUB_TYPE.PROPERTY;

const getSearch = (screen: OpenedScreen) =>
  screen.getParam<InsuranceProductSpec>('insuranceProductSpec', {});

export class InsurancePropertyPlanListTracking extends PlanListTracking {
  pageName = PAGE_NAME.PROPERTY_PROTECTION_SEARCH_RESULTS_PAGE;

  trackSegmentAdjustVisit = this.sender((answer: InsurancePlanListData, screen: OpenedScreen) => {
    const { productSubType, insuranceSpecProperty } = getSearch(screen);
    const { propertyDailySpec, propertyProtectSpec } = insuranceSpecProperty ?? {};
    const isDaily = productSubType === PROPERTY_DAILY;
    if (!isDaily && productSubType !== PROPERTY_PROTECT) return undefined;

    const cover = isDaily ? { propertyDailySpec } : { propertyProtectSpec };
    const funnel = getHomeFunnel(cover);
    if (!funnel) return undefined;
    const { insurance_product_name, fb_content_type, ...segment } = funnel.segment;
    if (!isDaily) return this.trackFunnelVisit('HOME_INSURANCE_SEARCHED', { ...funnel, segment });

    // The cover of some days is known by the plans that were offered for it.
    const ids = getShownPlans(answer)?.map(
      ({ planName }) => getHomeFunnel(cover, planName)?.segment.fb_content_id,
    );
    return this.trackFunnelVisit('HOME_INSURANCE_SEARCHED', {
      segment: { ...segment, fb_content_id: ids },
      adjust: { ...funnel.adjust, dm_content_id: ids, dm_sub_product: undefined },
    });
  });

  trackSegmentAdjustSelectPlan = this.sender((screen: OpenedScreen, plan: InsurancePlan) => {
    const { insuranceSpecProperty } = getSearch(screen);
    const funnel = getHomeFunnel(insuranceSpecProperty ?? {}, plan.planName);
    if (!funnel) return undefined;
    const price = this.getMaskedNumber(currencyValueFormatter.trackingAmount(plan.totalPrice));
    return this.trackFunnelVisit('HOME_INSURANCE_SELECTED', {
      segment: { ...funnel.segment, _valueToSum: price },
      adjust: {
        ...funnel.adjust,
        // A year's price goes as a number.
        dm_price: insuranceSpecProperty?.propertyDailySpec ? String(price) : price,
      },
    });
  });

  onLoaded(answer: InsurancePlanListData, screen: OpenedScreen) {
    super.onLoaded(answer, screen);
    this.trackSegmentAdjustVisit(answer, screen);
  }

  onCoverageOpened(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSeeCoverageClick(plan, PRODUCT_TYPE.PROPERTY);
    this.trackSegmentAdjustSelectPlan(screen, plan);
  }

  onSelected(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSelectPlanClick(plan, PRODUCT_TYPE.PROPERTY);
    this.trackSegmentAdjustSelectPlan(screen, plan);
  }
}
