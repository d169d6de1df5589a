import type { GeoDetailItem } from '@/insurance/shared/AddressFields';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import { dateToYearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { BuildingCoverage } from './buildingCoverage';

/** What the search for home insurance offers; it serves both tabs. */
export interface PropertyProductForm {
  citizenDescription?: string;
  buildingUsages?: { label: string; value: string }[];
  buildingCoverages?: { label: string; value: BuildingCoverage }[];
  countryId?: string | number;
  coveragePeriodDescription?: string;
}

export const fetchProductForm = searchFormRequest<PropertyProductForm>('FETCH_UPCOMING_TRIP');

/** What the fields for some days hold. */
export interface DailySearch {
  startDate: Date;
  endDate: Date;
}

/** What the fields for a year hold. Those that the others take away are missing. */
export interface AnnualSearch {
  startDate: Date;
  buildingUsages: string;
  buildingCoverages: BuildingCoverage;
  /** As they are shown, with marks between the thousands. */
  buildingValue?: string;
  contentValue?: string;
  postalCode: string;
  postalCodeNotKnown: boolean;
  province?: GeoDetailItem;
  city?: GeoDetailItem;
  district?: GeoDetailItem;
  urban?: GeoDetailItem;
}

type PropertySpec = NonNullable<InsuranceProductSpec['insuranceSpecProperty']>;

export const getDailySpec = ({ startDate, endDate }: DailySearch): PropertySpec => ({
  propertyDailySpec: {
    startDate: dateToYearMonthDay(startDate),
    endDate: dateToYearMonthDay(endDate),
  },
  propertyProtectSpec: null,
});

/** Homes are insured in rupiah, whatever the customer pays with. */
const toRupiah = (text = ''): CurrencyValue => ({
  currency: 'IDR',
  amount: text.replace(/\W+/g, '') || '0',
});

export const getAnnualSpec = (search: AnnualSearch): PropertySpec => ({
  propertyDailySpec: null,
  propertyProtectSpec: {
    startDate: dateToYearMonthDay(search.startDate),
    buildingUsage: search.buildingUsages,
    buildingCoverage: search.buildingCoverages,
    postalCode: search.postalCode,
    buildingValue: toRupiah(search.buildingValue),
    contentValue: toRupiah(search.contentValue),
    ...(search.postalCodeNotKnown && {
      province: search.province,
      city: search.city,
      subDistrict: search.district,
      urban: search.urban,
    }),
  },
});
