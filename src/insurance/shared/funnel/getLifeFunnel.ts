import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import { CONTENT_ID } from '@/insurance/shared/insuranceFunnelEvents';
import type { InsuranceSpecLife } from '@/insurance/shared/insuranceSpecs';
import { type FunnelFields, getAge, joinPieces, PRODUCT_CONTENT } from './funnelFields';

export function getLifeFunnel(spec: InsuranceSpecLife, planName?: string): FunnelFields {
  const { coverageSelected, maximumCoverage } = spec;
  if (!coverageSelected) throw new Error('The life insurance lacks its period.');
  const { coverageDuration } = coverageSelected;
  const age = getAge(spec.birthDate);
  const id = joinPieces('.', CONTENT_ID.LIFE, age, coverageDuration, maximumCoverage);

  return {
    segment: {
      coverage_period: coverageDuration,
      age,
      insurance_product_name: planName,
      sum_insured: maximumCoverage,
      ...PRODUCT_CONTENT,
      fb_content_id: id,
    },
    adjust: {
      dm_product_type: joinPieces('-', PRODUCT_TYPE.LIFE, planName),
      dm_content_id: id,
      dm_trip_duration: coverageDuration,
      dm_pax: maximumCoverage,
      dm_qty: age,
    },
  };
}
