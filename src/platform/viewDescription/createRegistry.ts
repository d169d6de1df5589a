import { analyticsTracker } from '../tracking/analyticsTracker';
import type { DescribedForm, ScrollTarget } from './types';

interface FormEntry {
  id: string;
  form: DescribedForm;
  /** A form within a form is a part of that one's values and errors. */
  isInner: boolean;
}

/** What the components of a description make known to all of it. Descriptions within it share it. */
export function createRegistry() {
  const forms = new Map<string, FormEntry>();
  const targets = new Map<string, ScrollTarget>();
  const faults = new Set<string>();
  let unsent: string[] = [];

  const formsById = (entries: FormEntry[]) =>
    Object.fromEntries(entries.map(({ id, form }) => [id, form]));
  const outerForms = () => [...forms.values()].filter(({ isInner }) => !isInner);

  return {
    forms,
    targets,
    /** Takes down a fault, which is sent once however often it is drawn. */
    addFault(fault: string): void {
      if (faults.has(fault)) return;
      faults.add(fault);
      unsent.push(fault);
    },
    /** For effects: a drawing may be thrown away and made again. */
    sendFaults(): void {
      for (const fault of unsent) analyticsTracker.trackError(`View description: ${fault}`);
      unsent = [];
    },
    getForms: () => formsById([...forms.values()]),
    getValues: () => Object.fromEntries(outerForms().map(({ id, form }) => [id, form.getValue()])),
    validate: () =>
      Object.fromEntries(outerForms().map(({ id, form }) => [id, form.validate() ?? null])),
  };
}

export type Registry = ReturnType<typeof createRegistry>;
