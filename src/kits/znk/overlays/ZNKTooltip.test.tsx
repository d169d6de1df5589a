import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { TooltipDirection } from './tooltipConstants';
import { ZNKTooltip } from './ZNKTooltip';

test.each`
  direction    | top    | left   | rotate
  ${'up'}      | ${-12} | ${60}  | ${undefined}
  ${'left'}    | ${20}  | ${-12} | ${'-90deg'}
  ${'right'}   | ${20}  | ${132} | ${'90deg'}
  ${'down'}    | ${52}  | ${60}  | ${'180deg'}
  ${'nowhere'} | ${52}  | ${60}  | ${'180deg'}
`('the arrow to $direction sits at the middle of that side', (row) => {
  render(<ZNKTooltip text="Tap here" arrowDirection={row.direction as TooltipDirection} />);
  fireEvent(screen.getByText('Tap here'), 'layout', {
    nativeEvent: { layout: { width: 120.7, height: 40.2 } },
  });
  const arrow = screen.root.children[1];
  if (typeof arrow === 'string') throw new Error('The bubble has no arrow.');
  const { top, left, transform } = StyleSheet.flatten(arrow.props.style);
  expect([top, left, transform?.[0].rotate]).toEqual([row.top, row.left, row.rotate]);
});
