import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import { CONTENT_ID } from '@/insurance/shared/insuranceFunnelEvents';
import type { InsuranceSpecHealth } from '@/insurance/shared/insuranceSpecs';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { type FunnelFields, getAge, getLastDay, getSegmentDate, joinPieces } from './funnelFields';

const COVERAGE_PERIOD = 1;

/** Cash for each day in hospital, from today on for a year. */
export function getHealthFunnel(spec: InsuranceSpecHealth, planName?: string): FunnelFields {
  const start = new Date();
  const cash = currencyValueFormatter.trackingAmount(spec.dailyCashBenefit);
  const age = getAge(spec.dateOfBirth);
  const id = joinPieces('.', CONTENT_ID.HEALTH, age, cash, planName);

  return {
    segment: {
      insurance_product_name: planName,
      coverage_period: COVERAGE_PERIOD,
      ...getSegmentDate('coverage_start_date', start),
      ...getSegmentDate('coverage_end_date', getLastDay(start)),
      cash_benefit: cash,
      age,
      fb_content_id: id,
    },
    adjust: {
      dm_product_type: joinPieces('-', PRODUCT_TYPE.HEALTH, planName),
      dm_content_id: id,
      dm_trip_duration: COVERAGE_PERIOD,
      dm_pax: cash,
      dm_qty: age,
    },
  };
}
