import { use, useCallback, useEffect } from 'react';
import { DescriptionContext } from './DescriptionContext';
import { textOf } from './takeNodes';

/** Reports what is wrong with a node that a component can draw all the same: `useFault(!size && 'no size "huge"')`. */
export function useFault(fault: string | false | undefined): void {
  const registry = use(DescriptionContext)?.registry;
  useEffect(() => {
    if (fault) registry?.reportFault(fault);
  }, [registry, fault]);
}

/**
 * For a field's `accepts`: tells whether it can hold a value, as `isRight` knows, and reports what a server or a host
 * filled in that it can't.
 */
export function useAccepts(id: string, isRight: (value: unknown) => boolean) {
  const registry = use(DescriptionContext)?.registry;
  return useCallback(
    (value: unknown) => {
      const isAccepted = isRight(value);
      if (!isAccepted) registry?.addFault(`the field "${id}" can't hold ${textOf(value)}`);
      return isAccepted;
    },
    [registry, id, isRight],
  );
}
