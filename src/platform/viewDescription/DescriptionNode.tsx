import { Children, isValidElement, PureComponent, type ReactNode } from 'react';
import { isRecord } from '../isRecord';
import { DepthContext, type Description } from './DescriptionContext';
import { FieldNode } from './FieldNode';
import { FormNode } from './FormNode';
import { holdsFields } from './holdsFields';
import { NO_STYLE, resolveStyle } from './resolveStyle';
import { isDrawable, textOf } from './takeNodes';
import type { NodeComponent, ViewDescriptionNode } from './types';

interface DescriptionNodeProps {
  node: ViewDescriptionNode;
  description: Description;
  /** How many nodes lie around it. */
  depth: number;
  /** What the component of the node around adds to its children. */
  [added: string]: unknown;
}

/** Fields of a node that its component gets in another form, or never. */
const KEPT_BACK = new Set([
  '__proto__',
  'key',
  'ref',
  'children',
  'style',
  'rules',
  'autofill',
  'componentByName',
  'extraData',
  'extraStyle',
  'selfRenderer',
  // A browser would follow these itself, past the application.
  'href',
  'hrefAttrs',
]);
const HANDLER = /^on[A-Z]/;

/** Fields that never hold a description. */
const WITHOUT_NODES = new Set(['styleSheet', 'styleSheetGroup', 'trackingSpec', 'validations']);

/** Fields that every component shows as text. With a record in its place it would draw nothing at all. */
const TEXTS = new Set(['title', 'label', 'text', 'htmlText', 'helperText']);

const boundNodes = new Map<unknown, typeof FormNode>([
  ['FORM', FormNode],
  ['FIELD', FieldNode],
]);

/**
 * Draws one node with its component, and is the boundary that keeps an error of the component from the nodes
 * around. Where there is no component, or it fails, the node's children take its place.
 */
export class DescriptionNode extends PureComponent<DescriptionNodeProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown): void {
    const { node, description } = this.props;
    const { addFault, sendFaults } = description.registry;
    addFault(`${node.componentName} ${textOf(node.id)} failed: ${error}`);
    sendFaults();
  }

  componentDidUpdate(before: DescriptionNodeProps): void {
    const isNew = before.node !== this.props.node;
    if (isNew && this.state.hasFailed) this.setState({ hasFailed: false });
  }

  track = (eventType: string, payload?: object): void => {
    const { node, description } = this.props;
    const { id, trackingSpec } = node;
    const spec = isRecord(trackingSpec) ? trackingSpec[eventType] : undefined;
    description.setting('onTrack')?.(eventType, { ...spec, ...payload });
    description.setting('onInteraction')?.(eventType, { ...payload, id });
  };

  findComponent(): NodeComponent | undefined {
    const { node, description } = this.props;
    const { componentByName } = description.shared;
    const name = node.componentName;
    if (!isDrawable(componentByName, name)) return undefined;
    try {
      return componentByName[name];
    } catch (error) {
      // Components are loaded when they are first named, and one may need what this phone lacks.
      description.registry.addFault(`${name} can't be loaded: ${error}`);
      return undefined;
    }
  }

  render(): ReactNode {
    const { node, description, depth, ...added } = this.props;
    if (description.isHidden && !holdsFields(node)) return null;
    const children = node.children ? drawNodes(node.children, description, depth + 1) : undefined;
    const Component = this.state.hasFailed ? undefined : this.findComponent();
    if (!Component) return children;

    const properties: Record<string, unknown> = { ...description.shared };
    let mayHoldNodes = false;
    for (const name of Object.keys(node)) {
      // A text where a component expects a function would end in an error at the next press.
      const isOwned = KEPT_BACK.has(name) || typeof properties[name] === 'function';
      // Servers write null for what they leave out, where the component's default belongs.
      if (isOwned || HANDLER.test(name)) continue;
      if (TEXTS.has(name) && isRecord(node[name])) {
        description.registry.addFault(`${node.componentName} with a ${name} that is no text`);
        continue;
      }
      properties[name] = node[name] ?? undefined;
      mayHoldNodes ||= typeof properties[name] === 'object' && !WITHOUT_NODES.has(name);
    }
    if (typeof node.id === 'number') properties.id = String(node.id);
    properties.style = resolveStyle(NO_STYLE, node.styleSheet, node.styleSheetGroup);
    properties.onTrack = this.track;
    if (children) properties.children = children;
    Object.assign(properties, added);

    const BoundNode = boundNodes.get(node.type);
    const drawn = BoundNode ? (
      <BoundNode
        component={Component}
        node={node}
        properties={properties}
        description={description}
      />
    ) : (
      <Component {...properties} />
    );
    return mayHoldNodes ? <DepthContext value={depth + 1}>{drawn}</DepthContext> : drawn;
  }
}

/** One element a node. Its id is its key, so that what a traveller entered stays when a page gets a new part. */
export function drawNodes(
  nodes: ViewDescriptionNode[],
  description: Description,
  depth: number,
): ReactNode[] {
  const keys = new Set<unknown>();
  return nodes.map((node, index) => {
    const isKey = typeof node.id === 'string' && !keys.has(node.id);
    keys.add(node.id);
    const key = isKey ? node.id : `#${index}`;
    return <DescriptionNode key={key} node={node} description={description} depth={depth} />;
  });
}

/** The nodes that a component was given drawn, as its children. */
export const nodesOf = (children: ReactNode): ViewDescriptionNode[] =>
  Children.toArray(children).flatMap((child) =>
    isValidElement<DescriptionNodeProps>(child) && child.type === DescriptionNode
      ? [child.props.node]
      : [],
  );
