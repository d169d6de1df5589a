import type { ReturnedRecords } from '@/platform/requests/BaseZNKService';

/**
 * Fields in which null says something that absence doesn't; after a dot, only in a record of that name.
 * Whoever reads one types it with `| null`.
 */
const tellingNulls = new Set([
  // A topic that nobody can follow, a place that nobody can share: without the button.
  'addedToInterest',
  'shareLink',
  // A promotion that says nothing of a smallest purchase, where others say that there is none.
  'minTransaction',
  // The only page of a list, which is also the first one.
  'nextCursor',
  // Insurance for coming trips that is switched off; where nothing is said, it is on.
  'enableUpcomingTrip',
  // A picture without texts. A line that stays empty leaves its room to those above it.
  'descriptionObject',
  'secondLine',
  'thirdLine',
  'progressBar.label',
  // A button that takes the text of the field's other button.
  'primaryButtonText',
]);

/** Records that go back to the backend wherever they stand: what a described part asks for its content with. */
const requestsToCome = new Set(['api.spec']);

/** Lists whose entries belong to whoever stands at the same place: an empty one keeps its place, as `{}`. */
const listsByPlace = new Set([
  'preFillSpecs',
  'adultTravelerDisplayData',
  'childTravelerDisplayData',
  'infantTravelerDisplayData',
]);

/**
 * Takes out of an answer, at every depth, what the backend sent as null, so that screens have one kind of
 * "not there" to think of. Leaves the returned records alone. Changes the answer itself.
 */
export function dropNulls(answer: unknown, returned: ReturnedRecords = [], name = ''): void {
  if (typeof answer !== 'object' || answer === null) return;
  if (Array.isArray(answer)) {
    let length = 0;
    for (const given of answer) {
      const entry = given === null && listsByPlace.has(name) ? {} : given;
      if (entry === null) continue;
      dropNulls(entry, returned, name);
      answer[length] = entry;
      length += 1;
    }
    answer.length = length;
    return;
  }
  const record = answer as Record<string, unknown>;
  for (const field of Object.keys(record)) {
    if (record[field] !== null) {
      const isReturned = returned.includes(field) || requestsToCome.has(`${name}.${field}`);
      if (!isReturned) dropNulls(record[field], waysFrom(field, returned), field);
    } else if (!tellingNulls.has(field) && !tellingNulls.has(`${name}.${field}`)) {
      delete record[field];
    }
  }
}

/** How the ways go on that lead through this field. */
const waysFrom = (field: string, ways: ReturnedRecords): ReturnedRecords =>
  ways.flatMap((way) => (way.startsWith(`${field}.`) ? way.slice(field.length + 1) : []));
