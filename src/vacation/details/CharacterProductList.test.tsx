/*
 * Two tables of cases render the product list and the rating row and read back what was drawn. A
 * product case compares its texts, and then its dollar signs by colour, with the expected columns;
 * a bubble case compares the filling given to each bubble, from left to right.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { RatingBubble } from '@/kits/common/pictures/RatingBubble';
import { appResources } from '@/kits/znk/theme/appResources';
import { CharacterProductList } from './CharacterProductList';
import { RatingSummaryRow } from './RatingSummaryRow';

const { uiGreenPrimary } = appResources.color;

test.each`
  rating    | priceLevel   | shownRating | signs
  ${'8.40'} | ${'3'}       | ${['8.40']} | ${'$$$--'}
  ${'10.0'} | ${7}         | ${['10']}   | ${'$$$$$'}
  ${'0.0'}  | ${0}         | ${[]}       | ${''}
  ${''}     | ${undefined} | ${[]}       | ${''}
`('a rating of "$rating", a price of $priceLevel', ({ shownRating, signs, ...product }) => {
  render(
    <CharacterProductList
      items={[{ name: 'Sail', ...product }]}
      cardWidth={300}
      itemClickable={false}
      onItemPress={jest.fn()}
    />,
  );
  // The pattern takes texts that do not begin with a dollar sign, which leaves the name and, where
  // there is one, the rating.
  const texts = screen.getAllByText(/^[^$]/).map(({ props }) => `${props.children}`);
  expect(texts).toEqual(['Sail', ...shownRating]);
  const colors = screen
    .queryAllByText('$')
    .map(({ props }) => StyleSheet.flatten(props.style).color);
  // A price of 3 colours three signs of five, hence "$$$--". Without a price no sign is found, and
  // joining nothing gives the empty text.
  expect(colors.map((color) => (color === uiGreenPrimary ? '$' : '-')).join('')).toBe(signs);
});

test.each`
  value  | fillings
  ${4.5} | ${'full full full full half'}
  ${4}   | ${'full full full full empty'}
  ${3.2} | ${'full full full half empty'}
  ${3.7} | ${'full full full empty empty'}
`('a review site that says $value fills its bubbles: $fillings', ({ value, fillings }) => {
  render(<RatingSummaryRow tripAdvisorRating={{ style: 'TRIP_ADVISOR', value }} />);
  const bubbles = screen.UNSAFE_getAllByType(RatingBubble);
  expect(bubbles.map(({ props }) => props.filling).join(' ')).toBe(fillings);
});
