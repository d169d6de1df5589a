import { isRecord } from '../isRecord';
import type { ComponentMap, ViewDescriptionNode } from './types';

/** Phones lay out and draw views one within the other, and give up on a tree that is far deeper. */
const MAX_DEPTH = 50;

/** A value as a fault names it. */
export const textOf = (value: unknown) =>
  typeof value === 'string' ? `"${value.slice(0, 40)}"` : typeof value;

export const isDrawable = (components: ComponentMap, name: unknown): name is string =>
  typeof name === 'string' && Object.hasOwn(components, name);

/**
 * The first nodes of a description, in the order in which they are drawn, and whether these are all. What is no
 * node is left out, so that the rest can be drawn.
 */
export function takeNodes(
  data: unknown,
  limit: number,
  components: ComponentMap,
  addFault: (fault: string) => void,
  /** How many nodes lie around the description. */
  depth = 0,
) {
  const around = new Set<ViewDescriptionNode>();
  let left = limit;
  let isWhole = true;

  function takeList(list: unknown): ViewDescriptionNode[] {
    const nodes: ViewDescriptionNode[] = [];
    for (const entry of listOf(list)) {
      if (left === 0) {
        isWhole = false;
        break;
      }
      const node = takeNode(entry);
      if (node) nodes.push(node);
    }
    return nodes;
  }

  function listOf(list: unknown): readonly unknown[] {
    if (Array.isArray(list)) return list;
    if (isRecord(list)) return [list];
    if (list != null) addFault(`${textOf(list)} in place of nodes`);
    return [];
  }

  function takeNode(entry: unknown): ViewDescriptionNode | undefined {
    if (entry == null) return undefined;
    if (!isRecord(entry)) {
      addFault(`${textOf(entry)} in place of a node`);
      return undefined;
    }
    const node = entry as ViewDescriptionNode;
    if (around.has(node) || around.size + depth >= MAX_DEPTH) {
      addFault(`the node ${textOf(node.id)} lies in itself or too deep`);
      return undefined;
    }
    left -= 1;
    if (!isDrawable(components, node.componentName)) {
      addFault(`no component ${textOf(node.componentName)}`);
    }
    if (node.children == null) return node;
    around.add(node);
    const children = takeList(node.children);
    around.delete(node);
    // An untouched node stays the same one, and is not drawn again.
    return isSameList(children, node.children) ? node : { ...node, children };
  }

  return { nodes: takeList(data), isWhole };
}

const isSameList = (nodes: ViewDescriptionNode[], given: unknown) =>
  Array.isArray(given) &&
  nodes.length === given.length &&
  nodes.every((node, index) => node === given[index]);
