import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import type { InsuranceSpecProperty } from '@/insurance/shared/insuranceSpecs';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';

interface SubmittedSearch {
  type: 'daily' | 'annual';
  spec: InsuranceSpecProperty;
}

export class PropertyProtectionSearchTracking extends InsuranceTracking {
  pageName = PAGE_NAME.PROPERTY_PROTECTION_SEARCH_PAGE;

  trackSegmentAdjustVisit = this.sender(() =>
    this.trackFunnelVisit('HOME_INSURANCE_PRODUCT_VISITED', {
      segment: {},
      adjust: { dm_product_type: PRODUCT_TYPE.PROPERTY },
    }),
  );

  trackFormSubmit = this.sender(async ({ type, spec }: SubmittedSearch) => {
    const eventSeq = await this.getEventSequence();
    await this.trackClick(ACTION_CATEGORY.SEARCH_HOME_PROTECTION_BUTTON, {
      actionLabel: type,
      actionValue: null,
      eventSeq,
    });
    const properties = describeSearch(spec);
    if (!properties) return;
    await this.trackInternal({
      payload: { ...properties, eventSeq },
      config: { trackingName: TRACKING_NAME.PROPERTY_PROTECTION_SEARCH_PAGE },
    });
  });
}

function describeSearch({
  propertyDailySpec: days,
  propertyProtectSpec: year,
}: InsuranceSpecProperty) {
  if (days) {
    return {
      propertyDaily: JSON.stringify({
        startDate: yearMonthDayToDate(days.startDate)?.getTime(),
        endDate: yearMonthDayToDate(days.endDate)?.getTime(),
      }),
    };
  }
  if (!year) return undefined;
  const { buildingValue, contentValue, postalCode, province, city, subDistrict, urban } = year;
  return {
    propertyAnnual: JSON.stringify({
      startDate: yearMonthDayToDate(year.startDate)?.getTime(),
      buildingUsage: year.buildingUsage,
      coverage: year.buildingCoverage,
      buildingValueAmount: buildingValue?.amount ?? null,
      buildingValueCurrency: buildingValue?.currency ?? null,
      contentValueAmount: contentValue?.amount ?? null,
      contentValueCurrency: contentValue?.currency ?? null,
      postalCode,
      checkBox: !postalCode,
      provinceName: province?.name ?? null,
      provinceId: province?.id ?? null,
      cityName: city?.name ?? null,
      cityId: city?.id ?? null,
      subDistrictName: subDistrict?.name ?? null,
      subDistrictId: subDistrict?.id ?? null,
      urbanName: urban?.name ?? null,
      urbanId: urban?.id ?? null,
    }),
  };
}
