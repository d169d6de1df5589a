import { createContext } from 'react';

/** How a form opens and closes the suggestions for its fields. */
export interface AutofillHandler {
  /** Gives the operation that opens the suggestions of a field. */
  show: (fieldId: string) => () => void;
  hide: () => void;
}

/** Given by a form to the fields below it. */
export const AutofillContext = createContext<AutofillHandler | null>(null);
