import { drawnStyles } from '@host/testing/drawnStyles';
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ZNKList } from './ZNKList';

test('the rows have numbers, bullets or pictures before them', () => {
  const list = ['Passport', 'Visa'];
  const { rerender } = render(<ZNKList list={list} />);
  const texts = () => screen.getAllByText(/./).map((text) => String(text.props.children));
  expect(texts()).toEqual(['1', 'Passport', '2', 'Visa']);

  rerender(<ZNKList list={list} type="unordered" />);
  expect(texts()).toEqual(list);
  const bullet = { width: 8, height: 8, borderWidth: 1 };
  expect(drawnStyles()).toContainEqual(expect.objectContaining(bullet));

  rerender(<ZNKList list={list} type="unordered" textVariant="ui-tiny" Icon={<View />} />);
  expect(drawnStyles()).toContainEqual({ width: 12, height: 12 });
});
