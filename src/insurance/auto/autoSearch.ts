import type { InsuranceProductSpec, InsuranceSpecAuto } from '@/insurance/shared/insuranceSpecs';
import {
  dateToYearMonthDay,
  type YearMonthDay,
  yearMonthDayToDate,
} from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { AutoOption, AutoProductForm } from './autoFormActions';

/** What the fields of the search hold. */
export interface AutoSearch {
  year: AutoOption;
  brand: AutoOption;
  model: AutoOption;
  plate: AutoOption;
  policyStartDate: Date;
  /** Only who asks for a call is asked for these. */
  name?: string;
  email?: string;
  phoneNumber?: string;
}

/** Both are there, or neither: then accessories aren't covered. */
export interface ChosenAccessories {
  accessoriesPrice?: CurrencyValue;
  accessoriesItems?: string[];
}

export function getAutoSpec(
  { year, brand, model, plate, policyStartDate, name, email, phoneNumber }: AutoSearch,
  { accessoriesPrice, accessoriesItems }: ChosenAccessories,
  vehiclePrice?: CurrencyValue,
): InsuranceSpecAuto {
  return {
    year: year.value,
    brand: brand.value,
    model: model.value,
    plateRegion: plate.value,
    policyStartDate: dateToYearMonthDay(policyStartDate),
    vehiclePrice,
    accessories: accessoriesItems,
    accessoriesPrice,
    customer: name && email && phoneNumber ? { name, email, phoneNumber } : null,
  };
}

/** A search as the phone keeps it, for the next time. */
interface LastSearch {
  insuranceSpecAuto?: {
    providerId?: AutoProductForm['providerId'];
    year?: string | number;
    brand?: string | number;
    model?: AutoOption;
    plateRegion?: AutoOption;
    policyStartDate?: YearMonthDay;
    customer?: InsuranceSpecAuto['customer'];
  };
}

export const getLastSearch = (
  search: InsuranceProductSpec,
  { model, plate }: AutoSearch,
  { providerId }: AutoProductForm,
): LastSearch => ({
  ...search,
  insuranceSpecAuto: {
    ...search.insuranceSpecAuto,
    model,
    plateRegion: plate,
    customer: search.insuranceSpecAuto?.customer ?? {},
    providerId,
  },
});

/** An option of which only the value was kept. */
const toOption = (value?: AutoOption['value']) =>
  value === undefined ? undefined : { value, label: String(value) };

/** What to fill in again of the last search, which another insurer would know nothing of. */
export function readLastSearch(
  stored: unknown,
  { providerId, yearOptions }: AutoProductForm,
): Partial<AutoSearch> {
  const last = (stored as LastSearch | null | undefined)?.insuranceSpecAuto;
  if (!last?.providerId || last.providerId !== providerId) return {};
  const year = last.year?.toString();
  const startDate = yearMonthDayToDate(last.policyStartDate);
  return {
    ...last.customer,
    year: yearOptions?.find(({ value }) => String(value) === year) ?? toOption(year),
    brand: toOption(last.brand),
    model: last.model,
    plate: last.plateRegion,
    policyStartDate:
      startDate && startDate.getTime() >= new Date().setHours(0, 0, 0, 0) ? startDate : undefined,
  };
}
