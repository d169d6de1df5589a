import { callsTo, setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { forgetReturn } from '@/platform/taps/returnOnce';
import { navigationService } from '../navigationService';
import type { NavigationOptions } from '../types';

const Page = Object.assign(() => <Text>page</Text>, {
  navigationOptions: { title: 'Policy' } as NavigationOptions,
});

test.each(['android', 'ios'] as const)('back on %s runs onBack, then leaves the screen', (os) => {
  jest.useFakeTimers();
  setPlatform(os);
  const onBack = jest.fn(() => screen.getByText('page'));
  renderScreen(() => <Text>home</Text>, { screens: { 'Test/Page': Page } });
  act(() => navigationService.push({ routeName: 'Test/Page', params: { onBack } }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveReturnedTimes(1);
  expect(screen.queryByText('page')).toBeNull();

  // The second tap of a double tap meets the arrow of the screen below.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(callsTo('QVNScreenNavigation', 'finish')).toEqual([]);
  forgetReturn();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(callsTo('QVNScreenNavigation', 'finish')).toHaveLength(1);
});

test('a link that brings a text for onBack leaves the way back as it is', () => {
  renderScreen(() => <Text>home</Text>, { screens: { 'Test/Page': Page } });
  act(() => navigationService.push({ routeName: 'Test/Page', params: { onBack: 'x' } }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.queryByText('page')).toBeNull();
});

test('quick presses in a browser go back once, 100 ms after the last', () => {
  jest.useFakeTimers();
  setPlatform('web');
  renderScreen(() => <Text>home</Text>, { screens: { 'Test/Page': Page } });
  for (const id of 'ab') {
    act(() => navigationService.push({ routeName: 'Test/Page', params: { id } }));
  }
  const back = screen.getByRole('button', { name: 'Back' });
  fireEvent.press(back);
  act(() => jest.advanceTimersByTime(99));
  fireEvent.press(back);
  act(() => jest.advanceTimersByTime(99));
  expect(screen.getAllByText('page', { includeHiddenElements: true })).toHaveLength(2);
  act(() => jest.runAllTimers());
  expect(screen.getAllByText('page', { includeHiddenElements: true })).toHaveLength(1);
});
