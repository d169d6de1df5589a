import { fireEvent, render, screen } from '@testing-library/react-native';
import { KZCalendar } from '@/kits/kz/calendar/KZCalendar';
import { ZNKCalendarV2 } from '@/kits/znk/calendars/v2/ZNKCalendarV2';
import { RangeBand } from './RangeBand';

// Every place of a month draws one, so its calls tell which places are drawn.
jest.mock('./RangeBand', () => ({ RangeBand: jest.fn(() => null) }));

const span = { minDate: new Date(2025, 0, 15), maxDate: new Date(2026, 11, 3) };
const calendars = { ZNKCalendarV2, KZCalendar };

describe.each(Object.entries(calendars))('%s', (_, Calendar) => {
  const press = (day: string) => fireEvent.press(screen.getByRole('button', { name: day }));

  test('a pick draws no days but those that change', () => {
    const onChange = jest.fn();
    const calendar = (day: number) => (
      <Calendar
        {...span}
        date={new Date(2025, 0, day)}
        onChange={(date: Date) => onChange(date, day)}
      />
    );
    render(calendar(20));
    expect(RangeBand).toHaveBeenCalledTimes(35);
    jest.mocked(RangeBand).mockClear();

    screen.rerender(calendar(23));
    expect(RangeBand).toHaveBeenCalledTimes(2);
    press('27');
    expect(onChange.mock.calls).toEqual([[new Date(2025, 0, 27), 23]]);
  });

  test('a range grows, and starts anew', () => {
    const onChange = jest.fn();
    render(<Calendar {...span} date={[]} onChange={onChange} />);
    for (const day of ['14', '20', '24', '28', '18', '18']) press(day);
    const days = (range: Date[]) => range.map((date) => date?.getDate());
    expect(onChange.mock.calls.map(([range]) => days(range))).toEqual([
      [20, undefined],
      [20, 24],
      [28, undefined],
      [18, undefined],
      [18, 18],
    ]);
  });
});
