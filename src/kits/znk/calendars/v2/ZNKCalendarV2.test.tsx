import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DateConfigProvider, HolidayConfigProvider } from './calendarV2Contexts';
import { ZNKCalendarV2 } from './ZNKCalendarV2';

const day = (number: number) => screen.getAllByText(`${number}`)[0];

test('without limits it begins with the day on which it opens', () => {
  jest.useFakeTimers({ now: new Date(2031, 4, 14, 23, 30) });
  const onChange = jest.fn();
  render(<ZNKCalendarV2 onChange={onChange} locale="id" />);
  expect(screen.getByText('Mei 2031')).toBeTruthy();
  for (const number of [13, 14, 15]) fireEvent.press(day(number));
  expect(onChange.mock.calls).toEqual([[new Date(2031, 4, 14)], [new Date(2031, 4, 15)]]);
  jest.useRealTimers();
});

test('what the screen says of single days is drawn around their numbers', () => {
  const days = {
    2025: {
      1: {
        8: { disabled: true, top: { item: 'New', ink: 'positive' as const } },
        9: { bottom: { item: '90K', loading: true } },
        10: { bottom: { item: <Text>Sold out</Text> } },
      },
    },
  };
  render(
    <HolidayConfigProvider value={{ 2025: { 1: { 8: ['Day off'] } } }}>
      <DateConfigProvider value={days}>
        <ZNKCalendarV2
          date={[new Date(2025, 0, 7), new Date(2025, 0, 13)]}
          onChange={() => {}}
          minDate={new Date(2025, 0, 3)}
        />
      </DateConfigProvider>
    </HolidayConfigProvider>,
  );
  expect(screen.getByText('New')).toHaveStyle({ color: '#00875A' });
  expect(screen.getByText('Sold out')).toBeTruthy();
  expect(screen.queryByText('90K')).toBeNull();
  expect(screen.getByText('Day off')).toBeTruthy();
  const inks = { 2: '#CDD0D1', 8: '#FFFFFF', 12: '#FFFFFF', 13: '#03121A', 19: '#E7090E' };
  for (const [number, color] of Object.entries(inks)) expect(day(+number)).toHaveStyle({ color });
});
