import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import type { ConsentForm } from '@/insurance/telemarketing/ConsentForm';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';

export interface CountryOption {
  value: string;
  label?: string;
}

/** What limits a trip, or the trips of a year. */
export interface TravelLimits {
  /** The latest day on which the cover can begin. */
  maxDepartureDate?: YearMonthDay;
  /** Of a single trip, the first and the last day included. */
  maxCoverageDurationDays?: number;
  /** Adults and children together. */
  maxNumOfInsured?: number;
}

/** A card that tells what the cover is good for. */
interface CoverageCard {
  coverageCardTitle?: string;
  coverageCardDescription?: string;
}

/** Trips at home, or abroad. Only the latter have what follows the title. */
export interface CoverageAreaForm extends TravelLimits, CoverageCard {
  title?: string;
  sourceCountryOptions?: CountryOption[];
  destinationCountryOptions?: CountryOption[];
  /** Without it there is no limit. */
  maxDestinationCountries?: number;
  addDestinationCountryTitle?: string;
  destinationCountryOptionsTitle?: string;
  destinationCountryOptionsHeaderTitle?: string;
  travelersHelperText?: string;
}

/** An area that isn't on offer is missing. */
export interface SingleTripForm {
  international?: CoverageAreaForm;
  domestic?: CoverageAreaForm;
  consentForm?: ConsentForm;
}

export interface AnnualTripForm extends TravelLimits, CoverageCard {
  consentForm?: ConsentForm;
}

/** What is on offer by the kind of cover. A kind that isn't is missing. */
export interface TravelForms {
  singleTrip?: SingleTripForm;
  annualTrip?: AnnualTripForm;
}

export const fetchProductForm = searchFormRequest<SingleTripForm & AnnualTripForm>(
  'FETCH_PRODUCT_FORM_V2',
);
