import { joinPieces } from '@/insurance/shared/funnel/funnelFields';
import { getLifeFunnel } from '@/insurance/shared/funnel/getLifeFunnel';
import type { OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { CONTENT_ID, PAGE_NAME as FUNNEL_EVENT } from '@/insurance/shared/insuranceFunnelEvents';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { SumInsuredGroup } from './curatedPlans';
import { SumInsuredTracking } from './SumInsuredTracking';

export class CancerCarePlanListTracking extends SumInsuredTracking {
  pageName = PAGE_NAME.CANCER_INSURANCE_SEARCH_RESULT_PAGE;
  protected readonly productType = PRODUCT_TYPE.CANCER_VN;

  /** Only of a search that also tells the age and the period, as one for a life does. */
  trackSegmentAdjustSelectPlan = this.sender(
    (screen: OpenedScreen, { key }: SumInsuredGroup, { planName, totalPrice }: InsurancePlan) => {
      const { insuranceSpecLife } = screen.getParam<InsuranceProductSpec>(
        'insuranceProductSpec',
        {},
      );
      if (!insuranceSpecLife) return;
      const { segment } = getLifeFunnel({ ...insuranceSpecLife, maximumCoverage: key }, planName);
      const { age, coverage_period, sum_insured } = segment;
      this.trackSegment({
        payload: {
          event: FUNNEL_EVENT.CANCER_CARE_INSURANCE_SELECTED,
          ...segment,
          fb_content_id: joinPieces('.', CONTENT_ID.CANCER_VN, age, coverage_period, sum_insured),
          _valueToSum: this.getMaskedNumber(currencyValueFormatter.trackingAmount(totalPrice)),
        },
      });
    },
  );
}
