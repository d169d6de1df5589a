import { analyticsTracker } from '../tracking/analyticsTracker';
import type {
  DescribedForm,
  FieldErrors,
  FieldValues,
  ScrollTarget,
  ViewDescriptionNode,
} from './types';

interface FormEntry {
  id: string;
  form: DescribedForm;
  /** A form within a form is a part of that one's values and errors. */
  isInner: boolean;
}

/** What the components of a description make known to all of it. Descriptions within it share it. */
export function createRegistry() {
  /** Those that are drawn now, by the node that draws each. */
  const forms = new Map<object, FormEntry>();
  /** By their paths, those that are gone included: one that comes back goes on with what was entered. */
  const earlierForms = new Map<string, DescribedForm>();
  const targets = new Map<string, ScrollTarget>();
  /** The nodes that bear an id. */
  const holders = new Map<string, Set<ViewDescriptionNode>>();
  const faults = new Set<string>();
  let unsent: string[] = [];

  /** A result for each outer form by its id. Of two forms with one id, neither hides the other. */
  function gather<Result extends object>(read: (form: DescribedForm) => Result | null | undefined) {
    const results = new Map<string, Result | null>();
    const seen = new Set<DescribedForm>();
    for (const { id, form, isInner } of forms.values()) {
      if (isInner || seen.has(form)) continue;
      seen.add(form);
      const result = read(form) ?? null;
      const other = results.get(id);
      results.set(id, result && other ? { ...other, ...result } : (result ?? other ?? null));
    }
    return Object.fromEntries(results);
  }

  /** Takes down a fault, which is sent once however often it is drawn. */
  function addFault(fault: string): void {
    if (faults.has(fault)) return;
    faults.add(fault);
    unsent.push(fault);
  }

  /** Never while something is drawn: a drawing may be thrown away and made again. */
  function sendFaults(): void {
    for (const fault of unsent) analyticsTracker.trackError(`View description: ${fault}`);
    unsent = [];
  }

  /** Takes down a fault and sends it: for effects and events. */
  function reportFault(fault: string): void {
    addFault(fault);
    sendFaults();
  }

  return {
    forms,
    targets,
    addFault,
    sendFaults,
    reportFault,
    earlierForms,
    /**
     * Takes the id of a field or a form for its node, until the result is called. It names the node's value in the
     * form around, so one that is missing or taken already is a fault. A field without a form names nothing.
     */
    claimId(node: ViewDescriptionNode, formPath?: string): () => void {
      const { id, componentName } = node;
      if (!id) reportFault(`${componentName} without an id`);
      if (!id || formPath === undefined) return () => {};
      const path = `${formPath}/${id}`;
      const nodes = holders.get(path) ?? new Set();
      holders.set(path, nodes.add(node));
      // While a tray closes, one node is drawn twice.
      if (nodes.size > 1) reportFault(`the id "${path}" is used twice`);
      return () => nodes.delete(node);
    },
    getForms: () => Object.fromEntries([...forms.values()].map(({ id, form }) => [id, form])),
    getValues: () => gather((form) => form.getShownValue()) as Record<string, FieldValues>,
    validate: () => gather<FieldErrors>((form) => form.validate()),
  };
}

export type Registry = ReturnType<typeof createRegistry>;
