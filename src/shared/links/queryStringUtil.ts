/** Some callers escape a value themselves, others hand it over raw: either way it arrives as meant. */
const ESCAPED = /^(?:[\w\-.!~*'()]|%[0-9A-Fa-f]{2})*$/;

const escapeValue = (value: string) => (ESCAPED.test(value) ? value : encodeURIComponent(value));

/** The link with these parameters behind those of its own query; one without a value is left out. */
export function appendQueryString(
  url: string,
  params: Record<string, string | number | boolean | null | undefined>,
): string {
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
