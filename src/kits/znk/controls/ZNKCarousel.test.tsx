import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';
import { ensureInRange } from './ensureInRange';
import { ZNKCarousel } from './ZNKCarousel';

test.each`
  value        | min  | max   | result
  ${0}         | ${0} | ${4}  | ${0}
  ${7}         | ${0} | ${4}  | ${4}
  ${-2}        | ${0} | ${4}  | ${0}
  ${undefined} | ${0} | ${4}  | ${0}
  ${3}         | ${0} | ${-1} | ${-1}
`('$value between $min and $max is $result', ({ value, min, max, result }) => {
  expect(ensureInRange(value, min, max)).toBe(result);
});

const { scrollTo } = ScrollView.prototype;
const scroller = () => screen.UNSAFE_getByType(ScrollView);
const scrollBy = (x: number) =>
  fireEvent.scroll(scroller(), { nativeEvent: { contentOffset: { x, y: 0 } } });
const shownPage = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;

function show(props: Partial<ComponentProps<typeof ZNKCarousel<string>>>) {
  render(
    <ZNKCarousel data={['a', 'b', 'c']} renderItem={(item) => <Text>{item}</Text>} {...props} />,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 100 } } });
}

test('the carousel begins with a page that it has and follows the finger', () => {
  const onIndexChanged = jest.fn();
  show({ initialIndex: 9, onIndexChanged });
  expect(scroller().props.contentOffset.x).toBe(200);
  expect(shownPage()).toBe('3 / 3');
  scrollBy(120);
  scrollBy(100);
  expect(shownPage()).toBe('2 / 3');
  expect(onIndexChanged.mock.calls).toEqual([[1]]);
  fireEvent.press(screen.getByLabelText('1 / 3'));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });
});

test('in a loop the first page follows the last, by itself', () => {
  jest.useFakeTimers();
  show({ initialIndex: 2, autoplay: true, loop: true });
  act(() => jest.advanceTimersByTime(4000));
  // Beyond the third page waits a copy of the first, from which nobody sees the way back.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 400, animated: true });
  scrollBy(380);
  expect(shownPage()).toBe('1 / 3');
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 400, animated: true });
  scrollBy(400);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 100, animated: false });

  fireEvent(scroller(), 'touchStart');
  act(() => jest.advanceTimersByTime(9000));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 100, animated: false });
  jest.useRealTimers();
});

test('without a way to draw its items there is no carousel', () => {
  render(<ZNKCarousel data={['a']} />);
  expect(screen.toJSON()).toBeNull();
});
