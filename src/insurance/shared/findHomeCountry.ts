import { UserProviderModule } from '@/platform/UserProviderModule';
import { countryListService } from '@/shared/dates/countryListService';

/** The customer's country, with its name and its dialling code. */
export async function findHomeCountry() {
  const country = UserProviderModule.getCountry();
  const countries = await countryListService.getCountryList();
  return countries.find(({ countryId }) => countryId === country);
}
