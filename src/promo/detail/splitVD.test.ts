import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import { splitVD } from './splitVD';

const [a, b, c] = ['a', 'b', 'c'].map(
  (id): ViewDescriptionNode => ({ id, componentName: 'Title' }),
);

test.each([
  ['only the second node is below a header', [a, b, c], 'a', [[a], b]],
  ['a lone node is no header', [a], 'a', [undefined, [a]]],
  ['no node is the header', [a, b], 'b', [undefined, [a, b]]],
  ['nothing to draw', [], undefined, undefined],
  ['no list', 'a' as never, 'a', undefined],
])('%s', (_case, nodes, headerId, parts) => {
  expect(splitVD(nodes, headerId)).toEqual(parts);
});
