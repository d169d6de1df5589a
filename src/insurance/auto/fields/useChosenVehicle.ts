import { useFormState } from '@/form-kit/useFormState';
import type { AutoSearch } from '@/insurance/auto/autoSearch';

const useSearched = <Part>(pick: (search: Partial<AutoSearch>) => Part) =>
  useFormState(({ values }) => pick(values));

/** What the fields of the form around it say of the vehicle so far. */
export const useChosenVehicle = () => ({
  year: useSearched(({ year }) => year?.value),
  brand: useSearched(({ brand }) => brand?.value),
  model: useSearched(({ model }) => model?.value),
  plateRegion: useSearched(({ plate }) => plate?.value),
  startDate: useSearched(({ policyStartDate }) => policyStartDate),
});
