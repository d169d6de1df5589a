import { fireEvent, render, screen } from '@testing-library/react-native';
import { ZNKDateCell } from './ZNKDateCell';

test.each`
  disabled | marking                  | presses
  ${false} | ${{ disabled: true }}    | ${[['2024-08-05']]}
  ${true}  | ${{ startingDay: true }} | ${[]}
`(
  'a mark mutes a day, only the calendar takes its press away',
  ({ disabled, marking, presses }) => {
    const onDayPress = jest.fn();
    render(
      <ZNKDateCell
        date="2024-08-05"
        disabled={disabled}
        marking={marking}
        onDayPress={onDayPress}
      />,
    );
    expect(screen.getByText('5')).toHaveStyle({ color: '#CDD0D1' });
    fireEvent.press(screen.getByText('5'));
    expect(onDayPress.mock.calls).toEqual(presses);
  },
);
