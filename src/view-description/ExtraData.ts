import type { CountryListEntry } from '@/shared/dates/countryListService';

/** What the application tells every component of a description. */
export interface ExtraData {
  /** Empty until it is read. */
  countryList?: CountryListEntry[];
  userCountryId?: string;
  locale?: string;
}
