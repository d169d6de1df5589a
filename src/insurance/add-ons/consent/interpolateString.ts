/** Fills the places that a text has for values, such as "{AGE}". Those without a value stay. */
export const interpolateString = (
  text: string,
  values: Readonly<Record<string, string | number | undefined>> = {},
): string =>
  text.replace(/\{(\w+)\}/g, (place, name) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : place,
  );
