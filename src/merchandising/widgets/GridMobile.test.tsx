import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { GridItemMobile } from './GridItemMobile';
import { GridMobile } from './GridMobile';

const items = [1, 2, 3, 4, 5].map((id) => ({ id }));

test.each`
  columns | highlighted | widths
  ${2}    | ${false}    | ${[158, 158, 158, 158, 158]}
  ${'3'}  | ${false}    | ${[101.33, 101.33, 101.33, 101.33, 101.33]}
  ${2}    | ${true}     | ${[328, 158, 158, 158, 158]}
`('$columns columns, the first one apart: $highlighted', ({ columns, highlighted, widths }) => {
  Dimensions.set({ window: { width: 360, height: 700, scale: 2, fontScale: 1 } });
  render(
    <GridMobile
      sectionId={1}
      attributes={{ highlighted }}
      style={{ properties: { columns } }}
      items={items}
    />,
  );
  const cards = screen.UNSAFE_getAllByType(GridItemMobile);
  expect(cards.map(({ props }) => props.item)).toEqual(items);
  expect(cards.map(({ props }) => props.width)).toEqual(widths);
});
