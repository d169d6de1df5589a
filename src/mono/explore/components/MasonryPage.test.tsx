/*
 * Renders real pages through `useMasonryPages` in a `FlatList` and feeds them made-up layouts,
 * since the test renderer measures nothing. It checks where the second page's columns begin and
 * that the first page's cards aren't drawn again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import type { MasonryCardProps } from './MasonryPage';
import { useMasonryPages } from './useMasonryPages';

/**
 * Records the id of every card drawn.
 */
const drawn = jest.fn();
const renderCard = ({ item, index, offset }: MasonryCardProps) => {
  drawn(item.id);
  return <Text>{`${item.id} at ${offset + index}`}</Text>;
};

const createPage = (...ids: string[]) => ({ pageId: ids.join(), items: ids.map((id) => ({ id })) });
const first = createPage('a', 'b', 'c');
const second = createPage('d', 'e');

function Posts({ pages }: { pages: (typeof first)[] }) {
  const { resetGaps: _, ...masonry } = useMasonryPages({ pages, renderCard, topMargin: 12 });
  return <FlatList {...masonry} />;
}

/**
 * Climbs from a text to the nearest view with `onLayout`, which is its column.
 */
const columnOf = (text: string) => {
  let view = screen.getByText(text);
  while (!view.props.onLayout) view = view.parent as typeof view;
  return view;
};

test('each column goes on where it ended, and new pages leave the posts above as they are', () => {
  const { rerender } = render(<Posts pages={[first]} />);
  const layout = (y: number, height: number) => ({ nativeEvent: { layout: { y, height } } });
  // The left column ends at 12 + 600 = 612, the right one at 12 + 420 = 432.
  fireEvent(columnOf('a at 0'), 'layout', layout(12, 600));
  fireEvent(columnOf('b at 1'), 'layout', layout(12, 420));
  expect(columnOf('c at 2')).toBe(columnOf('a at 0'));
  // Forgets the first drawing, so that only cards drawn by the rerender count.
  drawn.mockClear();

  rerender(<Posts pages={[first, second]} />);
  expect(drawn.mock.calls.flat()).toEqual(['d', 'e']);
  expect(columnOf('d at 3')).toHaveStyle({ marginTop: 0 });
  // The right column ended 612 - 432 = 180 higher, so it is pulled up by that much.
  expect(columnOf('e at 4')).toHaveStyle({ marginTop: -180 });
});
