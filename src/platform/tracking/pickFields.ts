/** What a record says under the given names. A tracker sends nothing that it doesn't know. */
export const pickFields = (
  record: object | undefined,
  names: readonly string[],
): Record<string, unknown> =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([name]) => names.includes(name)));
