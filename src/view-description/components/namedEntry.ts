/** What a node chooses by name from a table of the kit: undefined where the table doesn't have it. */
export const namedEntry = <Table extends object>(
  table: Table,
  name: unknown,
): Table[keyof Table] | undefined =>
  typeof name === 'string' && Object.hasOwn(table, name) ? table[name as keyof Table] : undefined;
