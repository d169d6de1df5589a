import { type PathParameter, pathPattern } from '@/platform/pathPattern';

/** Captured text by parameter name, as it stands in the link. An optional parameter may have none. */
export type LinkParams = Record<string, string | undefined>;

/** What a path pattern finds in a link, whose query doesn't count; nothing when the pattern doesn't fit. */
export function matchLink(link: string, pattern: string): LinkParams | undefined {
  const parameters: PathParameter[] = [];
  const captures = pathPattern(pattern, parameters).exec(link.split('?', 1)[0]);
  if (!captures) return undefined;
  return Object.fromEntries(parameters.map(({ name }, index) => [name, captures[index + 1]]));
}
