/*
 * Checks the badge by its flattened styles, alone and inside a corner ribbon. The cases cover the
 * sizes with and without an icon or a desktop browser, the corner and fold for each ribbon
 * position, and the error for an unknown type.
 */
import { setPlatform } from '@host/testing/host';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import type { BadgeType } from './badgeStyle';
import { KZBadgeCornerRibbon } from './KZBadgeCornerRibbon';
import { KZBadgeTag } from './KZBadgeTag';

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test('an icon takes its room from the margins, and only a desktop browser has a larger text', () => {
  const badge = { type: 'GREEN', label: 'Paid', isDesktop: true, testID: 'tag' } as const;
  // `isDesktop` is set here too, yet the text stays at 10, because the platform is not a browser
  // until `setPlatform` is called.
  render(<KZBadgeTag {...badge} LeadingIcon={CheckIcon} />);
  expect(screen.getByText('Paid')).toHaveStyle({ color: '#0a5c2c', fontSize: 10 });
  expect(styleOf('tag')).toMatchObject({ backgroundColor: '#ddfeb4', paddingVertical: 2 });
  setPlatform('web');
  // Without the icon the vertical padding goes from 2 back to the full margin of 4.
  screen.rerender(<KZBadgeTag {...badge} />);
  expect(screen.getByText('Paid')).toHaveStyle({ fontSize: 14, fontWeight: '600' });
  expect(styleOf('tag')).toMatchObject({ paddingVertical: 4, paddingHorizontal: 4 });
});

// The fold comes first in the tree, so `column-reverse` puts it below a badge at the top. The
// filled border is on the side opposite to the one in the position's name: a left ribbon fills its
// right border.
test.each`
  position          | square                       | filled                | clear                  | direction
  ${'TOP_LEFT'}     | ${'borderBottomLeftRadius'}  | ${'borderRightColor'} | ${'borderBottomColor'} | ${'column-reverse'}
  ${'TOP_RIGHT'}    | ${'borderBottomRightRadius'} | ${'borderLeftColor'}  | ${'borderBottomColor'} | ${'column-reverse'}
  ${'BOTTOM_LEFT'}  | ${'borderTopLeftRadius'}     | ${'borderRightColor'} | ${'borderTopColor'}    | ${'column'}
  ${'BOTTOM_RIGHT'} | ${'borderTopRightRadius'}    | ${'borderLeftColor'}  | ${'borderTopColor'}    | ${'column'}
`(
  'a ribbon at $position folds where its badge is square',
  ({ position, square, filled, clear, direction }) => {
    render(<KZBadgeCornerRibbon position={position} type="YELLOW" label="-20%" testID="tag" />);
    expect(styleOf('tag')).toMatchObject({ borderRadius: 4, [square]: 0 });
    const ribbon = screen.toJSON() as ReactTestRendererJSON;
    // Relies on the order of the tree: the row of the fold is the first child of the ribbon, and
    // the fold the first child of that row.
    const [foldRow] = ribbon.children as ReactTestRendererJSON[];
    const [fold] = foldRow.children as ReactTestRendererJSON[];
    expect(ribbon).toHaveStyle({ flexDirection: direction });
    expect(fold).toHaveStyle({ [filled]: '#732b06', [clear]: 'transparent' });
  },
);

test('a type that does not exist is told', () => {
  // React reports an error thrown during rendering on the console as well, which would clutter the
  // output of the test.
  const log = jest.spyOn(console, 'error').mockImplementation();
  // The cast gets the lower-case name past the type check, so that the check at run time is
  // reached.
  expect(() => render(<KZBadgeTag type={'green' as BadgeType} />)).toThrow(
    'Unknown BadgeTag type: green',
  );
  log.mockRestore();
});
