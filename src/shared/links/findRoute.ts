import type { RouteData } from '@/shared/navigation/types';
import { type LinkParams, matchLink } from './matchLink';

/**
 * Which route the links of a pattern open: `['quorvanta://promo/:promoId', (link, { promoId }) => …]`. The
 * parameters stand as in the link; a group in parentheses has its number for a name.
 */
export type LinkRow = readonly [
  pattern: string,
  toRoute: (link: string, params: LinkParams) => RouteData,
];

/**
 * The route that a link opens by a table of patterns, and nothing when none of them fits. The first fitting
 * row wins, also one without parameters; where the last should win, pass the rows backwards. The query takes
 * no part in the comparison, a fragment does: cut it off before where links may have one.
 *
 *     const first = findRoute(link, rows) ?? { routeName: ROUTE_HOME };
 */
export function findRoute(link: string, rows: readonly LinkRow[]): RouteData | undefined {
  for (const [pattern, toRoute] of rows) {
    const params = matchLink(link, pattern);
    if (params) return toRoute(link, params);
  }
  return undefined;
}
