/*
 * Follows the indicator of the bar through presses with fake timers, while `activeTabIndex` stays
 * at 1 throughout. What moves it is therefore the press itself and not a new prop.
 */
import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { KZBottomBar } from './KZBottomBar';

const items = ['Home', 'Trips', 'Saved'].map((label) => ({ key: label, label, Icon: ClockIcon }));

/**
 * Recognised by its height alone, so nothing drawn before it may be 3 high.
 */
const indicator = () => drawnStyles().find(({ height }) => height === 3);

test('the indicator runs ahead to the pressed item', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const bar = (isListening: boolean) => (
    <KZBottomBar items={items} activeTabIndex={1} onChange={isListening ? onChange : undefined} />
  );
  const { rerender } = render(bar(true));
  // No real layout happens in a test, so the sizes are handed in: a bar of 300 with three items of
  // 100, at 0, 100 and 200.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const [index, tab] of screen.getAllByRole('tab').entries()) {
    fireEvent(tab, 'layout', { nativeEvent: { layout: { x: 100 * index, width: 100 } } });
  }
  const press = (label: string) => {
    fireEvent.press(screen.getByText(label));
    act(() => jest.advanceTimersByTime(250));
  };
  press('Trips');
  expect(indicator()).toMatchObject({ width: 100, transform: [{ translateX: 100 }] });
  press('Saved');
  expect(indicator()).toMatchObject({ transform: [{ translateX: 200 }] });
  // The press on the active item is not reported, so index 2 is the only call.
  expect(onChange.mock.calls).toEqual([[2]]);

  // Without a listener a press has no effect, and the indicator stays at 200.
  rerender(bar(false));
  press('Home');
  expect(indicator()).toMatchObject({ transform: [{ translateX: 200 }] });
  jest.useRealTimers();
});
