/** By the names of their tokens. */
export type TokenValues = Record<string, unknown>;

const TOKEN = /\$(\w+)/g;

const escapeText = (text: string) => JSON.stringify(text).slice(1, -1);

/**
 * Puts values where editors have written "$bookingId" and the like. A token without a value stays. Names are
 * replaced in the order in which they first appear, also where a longer name begins with them.
 */
export function replaceTokens<Content>(content: Content, values: TokenValues): Content {
  const json = JSON.stringify(content);
  const names = new Set(Array.from(json.matchAll(TOKEN), ([, name]) => name));
  const known = [...names].filter((name) => Object.hasOwn(values, name) && values[name]);
  if (known.length === 0) return content;
  return JSON.parse(
    known.reduce(
      (text, name) => text.replaceAll(`$${name}`, () => escapeText(String(values[name]))),
      json,
    ),
  );
}
