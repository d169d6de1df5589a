/*
 * Draws a wrapped component that prints the `style` it receives as JSON, and reads that text back
 * to compare the merged record with the one expected in each row.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { NodeProps } from './types';
import { withStyleProvider } from './withStyleProvider';

const Parts = ({ style }: NodeProps<'container' | 'text'>) => <Text>{JSON.stringify(style)}</Text>;

const Styled = withStyleProvider<'container' | 'text'>({
  defaultStyles: { container: { flex: 1, margin: 4 } },
})(Parts);

// In the second row the part's margin 0 replaces the default 4, the flat padding 3 replaces the
// part's 1, and flex 1 stays because neither layer names it.
test.each<[what: string, given: object, expected: object]>([
  ['no style leaves the defaults', {}, { container: { flex: 1, margin: 4 } }],
  [
    'styles of the parts lie over the defaults, and the flat one over the container',
    {
      styleSheetGroup: { container: { margin: 0, padding: 1 }, text: { margin: 2 } },
      styleSheet: { padding: 3 },
    },
    { container: { flex: 1, margin: 0, padding: 3 }, text: { margin: 2 } },
  ],
  [
    'a height holds against a default flex',
    { styleSheet: { height: 120 } },
    { container: { flex: 1, margin: 4, height: 120, minHeight: 120, maxHeight: 120 } },
  ],
])('%s', (_, given, expected) => {
  render(<Styled {...given} />);
  expect(JSON.parse(screen.getByText(/./).props.children)).toEqual(expected);
});
