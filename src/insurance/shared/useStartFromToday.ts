import { use } from 'react';
import { FormContext } from '@/form-kit/FormContext';
import { usePassedDay } from './usePassedDay';

/** Moves the first day of a cover to today once it has passed. `follow` adjusts what depends on that day. */
export function useStartFromToday(field: string, follow?: (today: Date) => void): void {
  const form = use(FormContext);
  usePassedDay(
    () => form?.getValueField<Date | undefined>(field),
    (today) => {
      form?.setValueField(field, today);
      follow?.(today);
    },
  );
}
