import {
  startTransition,
  use,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useMemo,
  useState,
} from 'react';
import { DepthContext, type Description, DescriptionContext } from './DescriptionContext';
import { drawNodes } from './DescriptionNode';
import { readJson } from './readJson';
import { takeNodes } from './takeNodes';
import type { ViewDescriptionProps } from './types';
import { useDescription } from './useDescription';

/** How many nodes are drawn at a time. Few pages have more, and those grow below what is seen. */
const NODES_AT_ONCE = 600;

/**
 * Draws a view description: each node with the component that it names. A description within another one shares
 * the settings, forms and scroll targets of that one, and needs nothing but its own data.
 */
export function ViewDescription({ ref, ...props }: ViewDescriptionProps) {
  const { data } = props;
  const description = useDescription(props);
  const { registry, scrollTo } = description;

  useImperativeHandle(
    ref,
    () => ({
      validate: registry.validate,
      getValues: registry.getValues,
      getForms: registry.getForms,
      scrollTo: (containerId) => scrollTo(containerId)(),
      get scrollableComponents() {
        return Object.fromEntries(registry.targets);
      },
    }),
    [registry, scrollTo],
  );

  if (!data) return null;
  return (
    <DescriptionContext value={description}>
      <NodeList data={data} description={description} />
    </DescriptionContext>
  );
}

interface NodeListProps {
  data: unknown;
  description: Description;
}

function NodeList({ data, description }: NodeListProps) {
  const { shared, registry, lineage } = description;
  const { componentByName } = shared;
  const depth = use(DepthContext);
  // What is on the screen stays there, and can be used, while new data is drawn.
  const drawnData = useDeferredValue(data);
  const [limit, setLimit] = useState(NODES_AT_ONCE);

  const read = useMemo(
    () => (typeof drawnData === 'string' ? readJson(drawnData, registry.addFault) : drawnData),
    [drawnData, registry],
  );
  const { nodes, isWhole } = useMemo(
    () => takeNodes(read, limit, componentByName, registry.addFault, depth),
    [read, limit, componentByName, registry, depth],
  );
  useEffect(registry.sendFaults);
  useEffect(() => {
    if (!isWhole) startTransition(() => setLimit(limit + NODES_AT_ONCE));
  }, [isWhole, limit]);

  if (lineage.indexOf(data) < lineage.length - 1) {
    registry.addFault('a description lies in itself');
    return null;
  }
  return drawNodes(nodes, description, depth);
}
