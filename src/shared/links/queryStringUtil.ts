/** Some callers escape a value themselves, others hand it over raw: either way it arrives as meant. */
const ESCAPED = /^(?:[\w\-.!~*'()]|%[0-9A-Fa-f]{2})*$/;

const escapeValue = (value: string) => (ESCAPED.test(value) ? value : encodeURIComponent(value));

type QueryParams = Record<string, string | number | boolean | null | undefined>;

/**
 * The link with these parameters behind those of its own query; one without a value is left out. Where there is
 * no link, nothing comes back.
 */
export function appendQueryString(url: string, params: QueryParams): string;
export function appendQueryString(
  url: string | null | undefined,
  params: QueryParams,
): string | undefined;
export function appendQueryString(url: string | null | undefined, params: QueryParams) {
  if (typeof url !== 'string') return undefined;
  const added = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${escapeValue(String(value))}`)
    .join('&');
  if (!added) return url;

  const fragmentStart = url.indexOf('#');
  const address = fragmentStart < 0 ? url : url.slice(0, fragmentStart);
  const fragment = fragmentStart < 0 ? '' : url.slice(fragmentStart);
  const joint = !address.includes('?') ? '?' : /[?&]$/.test(address) ? '' : '&';
  return address + joint + added + fragment;
}

/** The query of a link as a record from name to value. */
export function qsToObject(link: string | null | undefined): Record<string, string> {
  const [address] = (link ?? '').split('#', 1);
  const queryStart = address.indexOf('?');
  if (queryStart < 0) return {};
  const parameters = address
    .slice(queryStart + 1)
    .split('&')
    .filter(Boolean);
  return Object.fromEntries(
    parameters.map((parameter) => {
      const [name, ...value] = parameter.split('=');
      return [unescapeText(name), unescapeText(value.join('='))];
    }),
  );
}

/** Links are written by many hands; what isn't escaped as it should be is taken as it stands. */
function unescapeText(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}
