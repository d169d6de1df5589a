/** What an answer without content counts as: not a lost connection, but a failure all the same. */
export class NoContentError extends Error {
  readonly response = { status: 200 };
}

/** Passes an answer on if it is one: a proxy on the way may give an empty body, or a text in its place. */
export function demandContent<Answer>(answer: Answer): NonNullable<Answer> {
  if (typeof answer !== 'object' || answer === null) throw new NoContentError();
  return answer;
}

/** The same for a list that a page can't do without. */
export function demandEntries<Entry>(list: Entry[] | null | undefined): Entry[] {
  if (!list?.length) throw new NoContentError();
  return list;
}
