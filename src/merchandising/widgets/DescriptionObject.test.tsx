import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { DescriptionObjectAttributes, DescriptionObjectStyle } from '../MerchandisingSection';
import { DescriptionObject } from './DescriptionObject';

const show = (attributes: DescriptionObjectAttributes, style?: DescriptionObjectStyle) =>
  render(
    <DescriptionObject
      attributes={attributes}
      style={style}
      fallbackTextVariant={{ titleTextVariant: 'title-1', lineTextVariant: 'ui-baseline' }}
    />,
  );

test.each`
  line            | attributes                               | style                                 | limit
  ${'title'}      | ${{}}                                    | ${{}}                                 | ${2}
  ${'title'}      | ${{}}                                    | ${{ titleStyle: { maxLine: '3' } }}   | ${3}
  ${'title'}      | ${{}}                                    | ${{ titleStyle: { maxLine: 'all' } }} | ${2}
  ${'firstLine'}  | ${{ secondLine: null, thirdLine: null }} | ${{}}                                 | ${2}
  ${'firstLine'}  | ${{ thirdLine: null }}                   | ${{}}                                 | ${1}
  ${'secondLine'} | ${{ thirdLine: null }}                   | ${{}}                                 | ${2}
  ${'thirdLine'}  | ${{}}                                    | ${{}}                                 | ${1}
`('$line has $limit lines beside $attributes with $style', ({ line, attributes, style, limit }) => {
  show({ ...attributes, [line]: 'Text' }, style);
  expect(screen.getByText('Text').props.numberOfLines).toBe(limit);
});

test('a price is struck through, and another one told by half', () => {
  show(
    { firstLine: 'Rp 1.500.000', secondLine: 'Rp 1.250.000' },
    {
      firstLineStyle: { decoration: 'strike', variant: 'title-2' },
      secondLineStyle: { transform: 'partially_hidden', color: '#DF440F' },
    },
  );
  const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
  expect(styleOf('Rp 1.500.000')).toMatchObject({
    textDecorationLine: 'line-through',
    fontSize: 16,
    textAlign: 'center',
  });
  expect(styleOf('Rp ?.?50.000').color).toBe('#DF440F');
});

test.each`
  primaryRating                                             | expected
  ${{ type: 'TRIP_ADVISOR', max: 5, value: '0' }}           | ${['No rating yet']}
  ${{ type: 'QUORVANTA', max: 10, value: 8.66, count: 12 }} | ${['8.7/10', '(12)']}
  ${{ type: 'STAR', value: 3, count: 12 }}                  | ${[]}
  ${{ type: 'QUORVANTA', value: 'good' }}                   | ${[]}
  ${{ type: 'toString', value: 3 }}                         | ${[]}
`('$primaryRating reads $expected', ({ primaryRating, expected }) => {
  show({ title: 'Hotel', primaryRating });
  const [, ...rating] = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(rating).toEqual(expected);
});
