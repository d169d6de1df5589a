/** The colour that the backend gives, when it is one, in place of the widget's own. */
export const colorOf = <Own extends string | undefined>(given: unknown, own: Own): string | Own =>
  typeof given === 'string' && given ? given : own;
