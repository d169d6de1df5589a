/** A link of these schemes carries a script or a page of its sender's own. */
const UNSAFE_SCHEMES = new Set(['javascript', 'vbscript', 'data']);

/** Browsers skip blanks and control characters in a scheme, so they hide nothing here either. */
export function isUnsafeLink(url: string): boolean {
  const schemeEnd = url.indexOf(':');
  if (schemeEnd < 0) return false;
  const scheme = url.slice(0, schemeEnd).replace(/[^!-~]/g, '');
  return UNSAFE_SCHEMES.has(scheme.toLowerCase());
}
