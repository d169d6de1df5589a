const toCamelCase = (name: string) =>
  name.replace(/_+([a-z\d])/gi, (_, letter: string) => letter.toUpperCase());

/** The query of a link as events name it: utm_source is their utmSource. */
export const queryFields = (query: Record<string, string> | undefined): Record<string, string> =>
  Object.fromEntries(
    Object.entries(query ?? {}).map(([name, value]) => [toCamelCase(name), value]),
  );
