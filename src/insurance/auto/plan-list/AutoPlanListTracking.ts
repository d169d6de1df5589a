/*
 * Turns what happens on the plan list for a car or a motorcycle into page events and partner
 * events. The sub type, read once from the opened screen, picks the page name and the names of the
 * partner events. The fields of a partner event are built anew from the search in the screen's
 * parameters, for the whole list or for a single plan. A loaded list is reported as a search,
 * while opening a coverage and selecting a plan both reach the partners as a selection.
 */
import { getShownPlans } from '@/insurance/plans/getShownPlans';
import { PlanListTracking } from '@/insurance/plans/PlanListTracking';
import type { FunnelFields } from '@/insurance/shared/funnel/funnelFields';
import { getAutoFunnel } from '@/insurance/shared/funnel/getAutoFunnel';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE as PARTNER_PRODUCT } from '@/insurance/shared/insuranceAdjustConstants';
import { type AutoSubType, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan, InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

const pages = {
  CAR: {
    pageName: PAGE_NAME.AUTO_INSURANCE_SEARCH_RESULT_PAGE,
    searched: 'CAR_INSURANCE_SEARCHED',
    selected: 'CAR_INSURANCE_SELECTED',
  },
  MOTORCYCLE: {
    pageName: PAGE_NAME.AUTO_MOTORCYCLE_INSURANCE_SEARCH_RESULT_PAGE,
    searched: 'MOTOR_INSURANCE_SEARCHED',
    selected: 'MOTOR_INSURANCE_SELECTED',
  },
} as const satisfies Record<AutoSubType, object>;

export class AutoPlanListTracking extends PlanListTracking {
  private readonly productSubType: AutoSubType;

  constructor(screen: OpenedScreen) {
    super();
    this.productSubType = screen.getParam('productSubType');
    this.pageName = pages[this.productSubType].pageName;
  }

  /**
   * The callback reads productSubType only when it runs, because this field is initialised before
   * the constructor's body sets the sub type.
   */
  trackSegmentAdjustVisit = this.sender((answer: InsurancePlanListData, screen: OpenedScreen) => {
    const plans = getShownPlans(answer);
    // Without plans to show the partners hear nothing, though onLoaded has reported the load by
    // then.
    if (!plans) return undefined;
    const { segment, adjust } = this.getFunnel(screen);
    // The product name describes one plan, so it is left out of an event about the whole list.
    const { insurance_product_name, ...search } = segment;
    const ids = JSON.stringify(
      plans.map(({ planName }) => this.getFunnel(screen, planName).segment.fb_content_id),
    );
    // The ids are JSON text already, so dm_content_id is encoded twice: the text ["a"] goes out as
    // "[\"a\"]".
    return this.trackFunnelVisit(pages[this.productSubType].searched, {
      segment: { ...search, fb_content_id: ids },
      adjust: {
        ...adjust,
        dm_product_type: PARTNER_PRODUCT.AUTO[this.productSubType],
        dm_content_id: JSON.stringify(ids),
      },
    });
  });

  trackSegmentAdjustSelectPlan = this.sender((screen: OpenedScreen, plan: InsurancePlan) =>
    this.trackFunnelStep(
      pages[this.productSubType].selected,
      this.getFunnel(screen, plan.planName),
      plan.totalPrice,
    ),
  );

  /** The fields of the search, with the accessories of a car as a text. */
  private getFunnel(screen: OpenedScreen, planName?: string): FunnelFields {
    const { insuranceSpecAuto } = screen.getParam<InsuranceProductSpec>('insuranceProductSpec', {});
    if (!insuranceSpecAuto) throw new Error('The search lacks its vehicle.');
    const funnel = getAutoFunnel(insuranceSpecAuto, this.productSubType, planName);
    if (this.productSubType !== 'CAR') return funnel;
    // Null becomes undefined first, because JSON.stringify would turn null into the text "null"
    // but leaves undefined as it is.
    const accessories = JSON.stringify(insuranceSpecAuto.accessories ?? undefined);
    return {
      segment: { ...funnel.segment, car_accessories: accessories },
      adjust: { ...funnel.adjust, dm_qty: JSON.stringify(accessories) },
    };
  }

  onLoaded(answer: InsurancePlanListData, screen: OpenedScreen) {
    this.trackLoadSuccess();
    this.trackSegmentAdjustVisit(answer, screen);
  }

  onFailed() {
    this.trackLoadError();
  }

  onCoverageOpened(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSeeCoverageClick(plan, PRODUCT_TYPE.AUTO);
    this.trackSegmentAdjustSelectPlan(screen, plan);
  }

  onSelected(plan: InsurancePlan, screen: OpenedScreen) {
    this.trackSelectPlanClick(plan, PRODUCT_TYPE.AUTO);
    this.trackSegmentAdjustSelectPlan(screen, plan);
  }
}
