import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { KZTabs } from './KZTabs';

const { scrollTo } = ScrollView.prototype;
const onChange = jest.fn();
const items = ['Flights', 'Hotels', 'Trains', 'Cars', 'Visa'].map((label) => ({
  key: label,
  label,
}));

const tabs = (props: Partial<ComponentProps<typeof KZTabs>> = {}) => (
  <KZTabs items={items} activeTabIndex={0} onChange={onChange} testID="tabs" {...props} />
);

const strip = () => screen.getByTestId('tabs');

/** Tabs of 100 each in a strip of 300. */
function layOut() {
  fireEvent(strip(), 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(strip(), 'contentSizeChange', 500, 40);
  for (const [index, tab] of screen.getAllByRole('tab').entries()) {
    fireEvent(tab, 'layout', { nativeEvent: { layout: { x: 100 * index, width: 100 } } });
  }
}

const indicator = () => drawnStyles().find(({ height }) => height === 3);
const veils = () =>
  drawnStyles()
    .filter(({ opacity }) => opacity === 0.4)
    .map(({ left }) => (left === 0 ? 'left' : 'right'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the indicator slides to the tab that its owner makes active', () => {
  const { rerender } = render(tabs());
  layOut();
  act(() => jest.advanceTimersByTime(450));
  expect(indicator()).toMatchObject({ left: 0, width: 100 });

  fireEvent.press(screen.getByText('Flights'));
  fireEvent.press(screen.getByText('Hotels'));
  expect(onChange.mock.calls).toEqual([[1]]);
  act(() => jest.advanceTimersByTime(450));
  expect(indicator()).toMatchObject({ left: 0 });

  rerender(tabs({ activeTabIndex: 1 }));
  act(() => jest.advanceTimersByTime(200));
  expect(indicator()).not.toMatchObject({ left: 100 });
  act(() => jest.advanceTimersByTime(250));
  expect(indicator()).toMatchObject({ left: 100, width: 100 });
});

test.each`
  activeTabIndex | x
  ${2}           | ${undefined}
  ${3}           | ${250}
  ${4}           | ${400}
`('tab $activeTabIndex comes into view at $x', ({ activeTabIndex, x }) => {
  render(tabs({ activeTabIndex, scrollable: true }));
  layOut();
  if (x === undefined) expect(scrollTo).not.toHaveBeenCalled();
  else expect(scrollTo).toHaveBeenLastCalledWith({ x, animated: true });
});

test('veils lie on the edges behind which there is more', () => {
  const { rerender } = render(tabs({ scrollable: true, useOverlay: true }));
  expect(veils()).toEqual([]);
  layOut();
  expect(veils()).toEqual(['right']);
  const scrolled = { 24: ['right'], 25: ['left', 'right'], 177: ['left'] };
  for (const [x, shown] of Object.entries(scrolled)) {
    fireEvent.scroll(strip(), {
      nativeEvent: {
        contentOffset: { x: Number(x) },
        contentSize: { width: 500 },
        layoutMeasurement: { width: 300 },
      },
    });
    expect(veils()).toEqual(shown);
  }
  rerender(tabs({ scrollable: true }));
  expect(veils()).toEqual([]);
});
