import { getAge, joinPieces, PRODUCT_CONTENT } from '@/insurance/shared/funnel/funnelFields';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE as PARTNER_PRODUCT } from '@/insurance/shared/insuranceAdjustConstants';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { CONTENT_ID } from '@/insurance/shared/insuranceFunnelEvents';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { SumInsuredGroup } from './curatedPlans';
import { SumInsuredTracking } from './SumInsuredTracking';

export class TermLifePlanListTracking extends SumInsuredTracking {
  pageName = PAGE_NAME.INSURANCE_TERM_LIFE_SEARCH_RESULT_PAGE;
  protected readonly productType = PRODUCT_TYPE.TERM_LIFE;

  /** As of any life insurance, but for the period, which this one hasn't. */
  trackSegmentAdjustSelectPlan = this.sender(
    (screen: OpenedScreen, { key }: SumInsuredGroup, { planName, totalPrice }: InsurancePlan) => {
      const { insuranceSpecTermLife } = screen.getParam<InsuranceProductSpec>(
        'insuranceProductSpec',
        {},
      );
      const age = getAge(insuranceSpecTermLife?.dateOfBirth);
      const id = joinPieces('.', CONTENT_ID.LIFE, age, key);
      return this.trackFunnelStep(
        'LIFE_INSURANCE_SELECTED',
        {
          segment: {
            age,
            insurance_product_name: planName,
            sum_insured: key,
            ...PRODUCT_CONTENT,
            fb_content_id: id,
          },
          adjust: {
            dm_product_type: joinPieces('-', PARTNER_PRODUCT.LIFE, planName),
            dm_content_id: id,
            dm_pax: key,
            dm_qty: age,
          },
        },
        totalPrice,
      );
    },
  );
}
