import { httpsHostOf } from '@/platform/requests/httpsHostOf';

/** A way up would lead out of an allowed folder. Browsers read a backslash as a slash and skip line breaks. */
const WAY_UP = /[\\\s]|\/(?:\.|%2e){2}(?:\/|$)/i;

/**
 * The address that a link asks for, if a survey may be there: at the very host of an allowed address, and
 * beginning like it.
 */
export function findSurveyAddress(allowed: unknown, escaped?: string): string | undefined {
  const address = unescapeParameter(escaped);
  const host = address && httpsHostOf(address);
  if (!host || !Array.isArray(allowed) || WAY_UP.test(address.split(/[?#]/, 1)[0]))
    return undefined;
  const isAllowed = allowed.some((entry) => {
    const beginning = String(entry).trim();
    return httpsHostOf(beginning) === host && address.startsWith(beginning);
  });
  return isAllowed ? address : undefined;
}

/** A link's parameter as it was meant. One that is escaped wrongly counts as missing. */
export function unescapeParameter(escaped = ''): string | undefined {
  try {
    return decodeURIComponent(escaped) || undefined;
  } catch {
    return undefined;
  }
}
