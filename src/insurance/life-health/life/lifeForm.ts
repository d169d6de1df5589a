import type { InsuranceProductType } from '@/insurance/shared/insuranceConstants';
import type { CoveragePeriod, InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import { dateToYearMonthDay, type YearMonthDay } from '@/shared/forms/bookingFormUtils';

/** What the search for life insurance offers. */
export interface LifeFormData {
  productType?: InsuranceProductType;
  coveragePeriods?: CoveragePeriod[];
  coveragePeriodDescription?: string;
  /** The latest day on which an insured person can be born; without it, `defaultDate`. */
  dateOfBirthDefaultValue?: YearMonthDay;
  defaultDate?: YearMonthDay;
  dateOfBirthDescription?: string;
  citizenDescription?: string;
}

/** What the fields hold. */
export interface LifeSearch {
  /** The value of a period's option. */
  coveragePeriod: string;
  dateOfBirth: Date;
}

export const fetchProductForm = searchFormRequest<LifeFormData>('FETCH_UPCOMING_TRIP');

/** The periods as the form offers them: "5 Years", known as "5_YEAR". */
export const getPeriodOptions = ({ coveragePeriods = [] }: LifeFormData) =>
  coveragePeriods.map((period) => ({
    label: [period.coverageDuration, period.coveragePeriodLabel].filter(Boolean).join(' '),
    value: `${period.coverageDuration}_${period.coveragePeriod}`,
    period,
  }));

export const getLifeSpec = (form: LifeFormData, search: LifeSearch): InsuranceProductSpec => ({
  productType: form.productType,
  insuranceSpecLife: {
    birthDate: dateToYearMonthDay(search.dateOfBirth),
    coverageSelected: getPeriodOptions(form).find(({ value }) => value === search.coveragePeriod)
      ?.period,
  },
});
