/** Links of these schemes run a script or read the phone's files as soon as they are opened. */
const UNSAFE_SCHEMES = new Set(['javascript', 'vbscript', 'data', 'file', 'content']);

/** Browsers skip blanks and control characters in a scheme, so they hide nothing here either. */
export function isUnsafeLink(url: string): boolean {
  const schemeEnd = url.indexOf(':');
  if (schemeEnd < 0) return false;
  const scheme = url.slice(0, schemeEnd).replace(/[^!-~]/g, '');
  return UNSAFE_SCHEMES.has(scheme.toLowerCase());
}
