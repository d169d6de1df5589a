import { type MarkupNode, parseMarkup } from './parseMarkup';

const depthOf = (nodes: MarkupNode[]): number =>
  Math.max(0, ...nodes.map((node) => (node.type === 'tag' ? 1 + depthOf(node.children) : 0)));

const textOf = (nodes: MarkupNode[]): string =>
  nodes.map((node) => (node.type === 'tag' ? textOf(node.children) : node.data)).join('');

test('markup that goes deeper than a phone can draw keeps its texts, and what follows its place', () => {
  const deep = `${'<div><b>'.repeat(400)}deep${'</b></div>'.repeat(400)}`;
  const nodes = parseMarkup(`<p>before</p>${deep}<p>after <i>all</i></p>`);
  expect(textOf(nodes)).toBe('beforedeepafter all');
  expect(nodes).toHaveLength(3);
  expect(depthOf(nodes)).toBeLessThanOrEqual(50);
});
