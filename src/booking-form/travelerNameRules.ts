import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { getFirstName, getFullName, getLastName } from './bookingTravelerSelector';

/** Empty pieces, between two blanks or after the last one, are words too. */
const wordsOf = (name = '') => name.split(' ');

/** Whether somebody may have written a middle name, or their whole name, where the first name belongs. */
export function isFirstNameContainsMoreThanOneWord(entry?: TravelerFormData): boolean {
  if (getFullName(entry) || !getLastName(entry)) return false;
  return wordsOf(getFirstName(entry)).length > 1;
}

/** Whether a word of the name comes twice, as when a whole name stands in both fields. */
export function isNameContainsRecurringWords(entry?: TravelerFormData): boolean {
  if (getFullName(entry)) return false;
  const [first, last] = [getFirstName(entry), getLastName(entry)].map((name) =>
    wordsOf(name?.toLowerCase()),
  );
  // People with one name write it in both fields.
  if (first.length === 1 && last.length === 1) return false;
  const words = [...first, ...last].filter(Boolean);
  return new Set(words).size < words.length;
}
