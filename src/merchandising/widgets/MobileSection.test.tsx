import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { WidgetProps } from '../WidgetProps';
import { MobileSection } from './MobileSection';
import { useFilteredItems } from './useFilteredItems';

const item = (id: string, ...filter: string[]) => ({ id, filter });
const filter = (value: string) => ({ value, label: value });

const section: WidgetProps = {
  sectionId: 'hotels',
  title: 'Hotels',
  tailButton: { text: 'All hotels', link: 'quorvanta://hotel' },
  filters: [
    filter('Bali'),
    { ...filter('Tokyo'), tailButton: { text: 'All of Tokyo', link: 'x' } },
    filter('Seoul'),
  ],
  items: [item('Ubud', 'Bali'), item('Hanoi', 'Vietnam'), item('Anywhere')],
};

function Widget(props: WidgetProps) {
  const { items, filters, onLoadItemsWithFilter, sectionId } = props;
  const filtered = useFilteredItems(items, filters, onLoadItemsWithFilter, sectionId);
  return (
    <MobileSection section={props} filtered={filtered}>
      {filtered.isLoading && <Text>Loading</Text>}
      {filtered.activeItems.map(({ id }) => (
        <Text key={id} testID="item">
          {id}
        </Text>
      ))}
    </MobileSection>
  );
}

const shown = () => screen.queryAllByTestId('item').map(({ props }) => props.children);
const choose = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('choosing a filter shows its items, and asks once for those that are missing', async () => {
  const arrive: Record<string, () => void> = {};
  const load = jest.fn(
    (value: string | null) =>
      new Promise<void>((resolve) => {
        arrive[`${value}`] = resolve;
      }),
  );
  const { rerender } = render(<Widget {...section} onLoadItemsWithFilter={load} />);
  expect(shown()).toEqual(['Ubud']);
  screen.getByText('All hotels');
  expect(load).not.toHaveBeenCalled();

  choose('Tokyo');
  screen.getByText('Loading');
  screen.getByText('All of Tokyo');
  rerender(<Widget {...section} onLoadItemsWithFilter={load} />);
  expect(load.mock.calls).toEqual([['Tokyo', 1, 'hotels']]);
  expect(screen.getByRole('button', { name: 'Tokyo' })).toBeSelected();

  // There are none, and the answer for the city before comes last.
  choose('Seoul');
  screen.getByText('Loading');
  await act(async () => arrive.Seoul());
  expect(screen.queryByText('Loading')).toBeNull();
  await act(async () => arrive.Tokyo());
  expect(screen.queryByText('Loading')).toBeNull();
  choose('Bali');
  expect(shown()).toEqual(['Ubud']);
});

test('a hotel of two cities, which came with each of them, stands once under both', () => {
  const items = [
    item('Ubud', 'Bali'),
    item('Anywhere', 'Bali', 'Tokyo'),
    item('Ubud', 'Bali', 'Tokyo'),
  ];
  render(<Widget {...section} items={items} />);
  expect(shown()).toEqual(['Ubud', 'Anywhere']);
  choose('Tokyo');
  expect(shown()).toEqual(['Anywhere', 'Ubud']);
});

test('one filter alone hides nothing', () => {
  render(<Widget {...section} filters={[filter('Bali')]} />);
  expect(shown()).toEqual(['Ubud', 'Hanoi', 'Anywhere']);
  expect(screen.queryByRole('button', { name: 'Bali' })).toBeNull();
});

test('nothing can be pressed when the countdown in the heading has ended', () => {
  jest.useFakeTimers({ now: 0 });
  const countdown = { endTimestamp: 51 * 3_600_000 + 4000 };
  render(<Widget {...section} countdown={countdown} />);
  screen.getByRole('timer', { name: '51:00:04' });
  screen.getByRole('link', { name: 'All hotels' });
  jest.setSystemTime(countdown.endTimestamp - 1000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('link', { name: 'All hotels' })).toBeNull();
  jest.useRealTimers();
});
