import { use } from 'react';
import { FormContext } from './FormContext';
import { FormStore } from './FormStore';
import type { FormState } from './types';
import { useFollowed } from './useFollowed';

const noForm = new FormStore();

/**
 * What `select` picks from the state of the nearest form. The component is drawn again when that changes, and
 * only then: pick one value, not a new record.
 */
export function useFormState<Selected>(select: (state: FormState) => Selected): Selected {
  const form = use(FormContext) ?? noForm;
  return useFollowed(form, () => select(form.getState()));
}
