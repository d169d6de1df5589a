import { type PropsWithChildren, use, useMemo } from 'react';
import { HiddenFields } from '@/form-kit/HiddenFields';
import { DepthContext, DescriptionContext } from '@/platform/viewDescription/DescriptionContext';
import { drawNodes, nodesOf } from '@/platform/viewDescription/DescriptionNode';
import { holdsFields } from '@/platform/viewDescription/holdsFields';

/**
 * Stands for the children of a node while an overlay or a tab doesn't show them: their fields stay in their forms,
 * hold values and are checked. Nothing else of them is drawn.
 */
export function HiddenNodes({ children }: PropsWithChildren) {
  const description = use(DescriptionContext);
  const hidden = useMemo(() => description && { ...description, isHidden: true }, [description]);
  const depth = use(DepthContext);
  const nodes = nodesOf(children).filter((node) => holdsFields(node));
  if (!hidden || nodes.length === 0) return null;
  return (
    <HiddenFields>
      <DescriptionContext value={hidden}>{drawNodes(nodes, hidden, depth)}</DescriptionContext>
    </HiddenFields>
  );
}
