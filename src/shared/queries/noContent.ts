/** What an answer without content counts as: not a lost connection, but a failure all the same. */
export class NoContentError extends Error {
  readonly response = { status: 200 };
}

export function demandContent<Answer>(answer: Answer): NonNullable<Answer> {
  if (answer === undefined || answer === null) throw new NoContentError();
  return answer;
}
