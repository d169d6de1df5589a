/*
 * Answers with the form for a single trip, split into coverage areas that each have their own
 * limits on dates, travelers and countries. The country group in the request is looked at first,
 * then the customer.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { SearchFormRequest } from '@/insurance/shared/searchFormRequest';
import type { CoverageAreaForm, SingleTripForm } from '@/insurance/travel/travelForms';
import { countries, schengenCountries } from '../../countries';
import { travelConsent } from '../../travelConsent';

interface SingleTrip {
  data: SearchFormRequest;
  answer: SingleTripForm;
}

/**
 * The result keeps the order of `countries`, not that of the codes, and a code that isn't listed
 * there is left out.
 */
const findCountries = (...codes: string[]) =>
  countries.filter(({ value }) => codes.includes(value));

const getSchengen = (): CoverageAreaForm => ({
  title: 'Schengen',
  maxDepartureDate: dayAsRecord(180),
  maxCoverageDurationDays: 90,
  maxNumOfInsured: 4,
  sourceCountryOptions: findCountries('ID'),
  destinationCountryOptions: schengenCountries,
  maxDestinationCountries: 3,
  addDestinationCountryTitle: 'Add a country of your visa',
  destinationCountryOptionsTitle: 'Where in the Schengen area?',
  travelersHelperText: 'Every traveler needs a certificate for the visa. You get one for each.',
});

const getInternational = (): CoverageAreaForm => ({
  title: 'International',
  maxDepartureDate: dayAsRecord(180),
  maxCoverageDurationDays: 180,
  maxNumOfInsured: 10,
  sourceCountryOptions: findCountries('ID', 'MY', 'SG'),
  destinationCountryOptions: countries,
  maxDestinationCountries: 5,
  addDestinationCountryTitle: 'Add a country',
  destinationCountryOptionsTitle: 'Which countries do you visit?',
});

/**
 * No country options here, only a card that says where the cover holds.
 */
const getDomestic = (): CoverageAreaForm => ({
  title: 'Domestic',
  maxDepartureDate: dayAsRecord(90),
  maxCoverageDurationDays: 30,
  maxNumOfInsured: 5,
  coverageCardTitle: 'All over Indonesia',
  coverageCardDescription: 'From Sabang to Merauke, on land, at sea and in the air.',
});

/** Of some customers the insurer only covers whole years. */
export default sample<SingleTrip>(({ data, customer }) => {
  // Sent as `international`, so the form needs no third area. As this comes first, an
  // `annual-trips` customer can still get Schengen cover.
  if (data.countryGroup === 'SCHENGEN') return { international: getSchengen() };
  // Neither area is sent, so there is no single trip to choose.
  if (customer === 'annual-trips') return {};
  return {
    international: getInternational(),
    domestic: getDomestic(),
    consentForm: travelConsent,
  };
});
