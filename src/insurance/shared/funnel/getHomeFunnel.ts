import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import {
  CONTENT_ID,
  PROPERTY_CONTENT_ID,
  PROPERTY_TYPE,
} from '@/insurance/shared/insuranceFunnelEvents';
import type { InsuranceSpecProperty } from '@/insurance/shared/insuranceSpecs';
import { dateUtils } from '@/shared/dates/dateUtils';
import {
  demandDate,
  type FunnelFields,
  getAdjustDates,
  getSegmentDate,
  joinPieces,
  PRODUCT_CONTENT,
} from './funnelFields';

/** A home, insured for some days or for a year; nothing when the search says neither. */
export function getHomeFunnel(
  { propertyDailySpec, propertyProtectSpec }: InsuranceSpecProperty,
  planName?: string,
): FunnelFields | undefined {
  if (propertyDailySpec) return getDailyFunnel(propertyDailySpec, planName);
  return propertyProtectSpec ? getAnnualFunnel(propertyProtectSpec, planName) : undefined;
}

interface Cover {
  type: string;
  start: Date;
  end: Date;
  days: number;
  id: string;
  planName?: string;
}

const describeCover = ({ type, start, end, days, id, planName }: Cover): FunnelFields => ({
  segment: {
    coverage_period: days,
    insurance_product_name: planName,
    home_insurance_type: type,
    ...getSegmentDate('coverage_start_date', start),
    ...getSegmentDate('coverage_end_date', end),
    ...PRODUCT_CONTENT,
    fb_content_id: id,
  },
  adjust: {
    dm_product_type: `${PRODUCT_TYPE.PROPERTY}-${type}`,
    dm_content_id: id,
    ...getAdjustDates(start, end),
    dm_trip_duration: days,
  },
});

function getDailyFunnel(
  { startDate, endDate }: NonNullable<InsuranceSpecProperty['propertyDailySpec']>,
  planName?: string,
): FunnelFields {
  const start = demandDate(startDate);
  const end = demandDate(endDate);
  const days = dateUtils.differenceInCalendarDays(end, start);
  const id = joinPieces('.', CONTENT_ID.PROPERTY, days, PROPERTY_CONTENT_ID.SINGLE_TRIP, planName);
  const cover = describeCover({ type: PROPERTY_TYPE.SINGLE_TRIP, start, end, days, id, planName });
  return {
    ...cover,
    adjust: { ...cover.adjust, dm_sub_product: joinPieces('-', 'single', planName) },
  };
}

/** Also of a year with one day more. */
const DAYS_OF_YEAR = 365;

function getAnnualFunnel(
  spec: NonNullable<InsuranceSpecProperty['propertyProtectSpec']>,
  planName?: string,
): FunnelFields {
  const { buildingUsage, buildingCoverage, province, city } = spec;
  const start = demandDate(spec.startDate);
  const cover = describeCover({
    type: PROPERTY_TYPE.ANNUAL,
    start,
    end: dateUtils.addYears(start, 1),
    days: DAYS_OF_YEAR,
    id: joinPieces('.', CONTENT_ID.PROPERTY, DAYS_OF_YEAR, buildingUsage, buildingCoverage),
    planName,
  });
  return {
    segment: {
      ...cover.segment,
      type_of_property: buildingUsage,
      object_coverage: buildingCoverage,
      province: province?.name,
      city: city?.name,
    },
    adjust: {
      ...cover.adjust,
      dm_sub_product: `${buildingUsage}-${buildingCoverage}`,
      dm_origin_city: city?.name,
      dm_destination_city: province?.name,
    },
  };
}
