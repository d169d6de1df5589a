import { DEEPLINK_SCHEME } from './productWebSite';

const SCHEME_BEFORE_SLASHES = DEEPLINK_SCHEME.slice(0, -2);

/** The last characters of a web host that matter: two of its name, a dot and the longest ending. */
const HOST_END = /[-\w@:%.+~#=]{2}\.[a-z]{2,6}$/;
const HOST_END_LENGTH = 9;

/** What follows a web host: perhaps a locale, which is no part of the path. */
const AFTER_HOST = /(?:[-a-zA-Z]{2}(?:-[-a-zA-Z]{2})?)?\/?\b([-\w@:%+.~#?&/=,'()!*]*)/y;
const AFTER_SCHEME = /\b([-\w@:%+.~#?&/=,'()!*]*)/y;

/**
 * The path of a link of the app or of a web site, with its query: what follows the scheme, or the host and the
 * locale, at the first place where either stands. Anyone may send a link, so each slash is looked at once and a
 * long link takes no longer than its length.
 */
export function findLinkPath(link: string): string | undefined {
  for (let slash = link.indexOf('/'); slash >= 0; slash = link.indexOf('/', slash + 1)) {
    const before = link.slice(Math.max(0, slash - HOST_END_LENGTH), slash);
    if (HOST_END.test(before)) {
      const rest = matchAt(AFTER_HOST, link, slash + 1);
      if (rest !== undefined) return rest;
    }
    if (link[slash + 1] === '/' && link.endsWith(SCHEME_BEFORE_SLASHES, slash)) {
      const rest = matchAt(AFTER_SCHEME, link, slash + 2);
      if (rest !== undefined) return rest;
    }
  }
  return undefined;
}

function matchAt(pattern: RegExp, text: string, place: number): string | undefined {
  pattern.lastIndex = place;
  return pattern.exec(text)?.[1];
}
