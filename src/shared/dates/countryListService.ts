export interface CountryListEntry {
  /** As the country of the user is given. */
  countryId: string;
  countryName: string;
  /** The dialling code, without a plus. */
  telPref: string;
}

const COUNTRY = /^(\w+) (\d+) (.+)$/gm;

/** The countries with their names and dialling codes. They are kept on the phone. */
async function getCountryList(): Promise<CountryListEntry[]> {
  const { countries } = require('./countries') as typeof import('./countries');
  return Array.from(countries.matchAll(COUNTRY), ([, countryId, telPref, countryName]) => ({
    countryId,
    countryName,
    telPref,
  }));
}

export const countryListService = { getCountryList };
