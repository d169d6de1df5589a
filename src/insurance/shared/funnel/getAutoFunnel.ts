import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import { type AutoSubType, PRODUCT_SUB_TYPE } from '@/insurance/shared/insuranceConstants';
import { CONTENT_ID } from '@/insurance/shared/insuranceFunnelEvents';
import type { InsuranceSpecAuto } from '@/insurance/shared/insuranceSpecs';
import {
  demandDate,
  type FunnelFields,
  getAdjustDates,
  getLastDay,
  getSegmentDate,
  joinPieces,
  PRODUCT_CONTENT,
} from './funnelFields';

const COVERAGE_PERIOD = 1;

/** A car or a motorcycle, insured for a year. */
export function getAutoFunnel(
  spec: InsuranceSpecAuto,
  subType: AutoSubType,
  planName?: string,
): FunnelFields {
  const { year, brand, model, plateRegion } = spec;
  const accessories = spec.accessories ?? undefined;
  const start = demandDate(spec.policyStartDate);
  const end = getLastDay(start);
  const isCar = subType === PRODUCT_SUB_TYPE.AUTO.CAR;
  const vehicle = isCar ? 'car' : 'motor';
  const hasAccessories = Boolean(accessories?.length);
  const id = joinPieces('.', CONTENT_ID.AUTO[subType], planName, brand, model, year);

  return {
    segment: {
      insurance_product_name: planName,
      [`${vehicle}_production_year`]: year,
      [`${vehicle}_brand`]: brand,
      [`${vehicle}_model`]: model,
      plate_region: plateRegion,
      coverage_period: COVERAGE_PERIOD,
      ...getSegmentDate('policy_start_date', start),
      ...getSegmentDate('policy_end_date', end),
      ...(isCar && {
        add_protection_car_accessories: hasAccessories,
        car_accessories: accessories,
      }),
      ...PRODUCT_CONTENT,
      fb_content_id: id,
    },
    adjust: {
      dm_product_type: joinPieces('-', PRODUCT_TYPE.AUTO[subType], planName),
      dm_sub_product: [year, brand, model, ...(isCar ? [hasAccessories] : [])].join('-'),
      dm_content_id: id,
      dm_origin_city: plateRegion,
      ...getAdjustDates(start, end),
      dm_trip_duration: COVERAGE_PERIOD,
      ...(isCar && { dm_qty: JSON.stringify(accessories) }),
    },
  };
}
