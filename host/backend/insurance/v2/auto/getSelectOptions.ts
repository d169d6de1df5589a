/*
 * Lists the brands that fit the chosen year or, for any id but BRAND, the models of the chosen
 * brand.
 */
import { sample } from '@host/sample';
import type { AutoOption, AutoOptionsRequest } from '@/insurance/auto/autoFormActions';
import { brands } from '../../vehicles';

interface SelectOptions {
  data: AutoOptionsRequest;
  answer: { options: AutoOption[] };
}

export default sample<SelectOptions>(({ data: { id, type, params } }) => {
  // A brand without since fits any year. Filtering first means that a brand too young for the year
  // offers no models either.
  const built = brands[type].filter(({ since = 0 }) => Number(params.year) >= since);
  if (id === 'BRAND') {
    return { options: built.map((brand) => ({ value: brand.id, label: brand.name })) };
  }
  const models = built.find((brand) => brand.id === params.brand)?.models ?? [];
  return { options: models.map(({ name }) => ({ value: name, label: name })) };
});
