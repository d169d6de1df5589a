import type { ViewDescriptionNode } from '@/platform/viewDescription/types';

type Nodes = ViewDescriptionNode[];

/** The nodes above and below the tabs of a page; nothing where there is nothing to draw. */
export function splitVD(
  viewDescription: Nodes | undefined,
  headerContainerId: string | undefined,
): [header: Nodes | undefined, body: Nodes | ViewDescriptionNode] | undefined {
  if (!Array.isArray(viewDescription) || viewDescription.length === 0) return undefined;
  const [first, second] = viewDescription;
  if (!second || first.id !== headerContainerId) return [undefined, viewDescription];
  return [[first], second];
}
