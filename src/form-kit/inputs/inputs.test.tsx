import { answerRequests } from '@host/testing/backend';
import { setPlatform } from '@host/testing/host';
import NativePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, type ReactNode, useState } from 'react';
import { Modal, Text } from 'react-native';
import { Provider } from 'react-redux';
import { createAppStore } from '@/shared/store/createAppStore';
import { CalendarDateField } from './CalendarDateField';
import { DatePickerTrayField } from './DatePickerTrayField';
import { OptionSelectField } from './OptionSelectField';
import { SearchableSelectField } from './SearchableSelectField';
import { TravelerCountField } from './TravelerCountField';
import { TraySelectField } from './TraySelectField';

const onChange = jest.fn();

interface ControlProps {
  value: unknown;
  onChange: (value: unknown) => void;
}

/** Holds what a field reports, as a form does. */
function Holder({
  start,
  children,
}: {
  start?: unknown;
  children: (control: ControlProps) => ReactNode;
}) {
  const [value, setValue] = useState(start);
  return children({
    value,
    onChange(newValue) {
      onChange(newValue);
      setValue(newValue);
    },
  });
}

const draw = (children: (control: never) => ReactElement, start?: unknown) =>
  render(
    <Provider store={createAppStore({})}>
      <Holder start={start}>{children as (control: ControlProps) => ReactNode}</Holder>
    </Provider>,
  );

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 2, 3) });
  onChange.mockClear();
  setPlatform('ios');
});
afterEach(() => jest.useRealTimers());

const finishMoving = () => act(async () => jest.advanceTimersByTime(1000));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await finishMoving();
};
const open = async (name: RegExp | string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await finishMoving();
};
const goBack = async () => {
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await finishMoving();
};

const periods = [
  { value: 0, label: 'No end' },
  { value: 10, label: '10 years' },
];

test('a tray select changes by its button alone, and shows what it holds when opened again', async () => {
  let setFromOutside = (_: number) => {};
  draw(({ value, onChange }: ControlProps) => {
    setFromOutside = onChange;
    return (
      <TraySelectField
        label="Period"
        value={value}
        onChange={onChange}
        trayProps={{ options: periods }}
      />
    );
  }, 10);
  const openTray = async () => {
    fireEvent.press(screen.getByTestId('tray-opener'));
    await finishMoving();
  };
  const save = () => press('ins_form_tray_primary_button_text');

  await openTray();
  await press('No end');
  await goBack();
  await openTray();
  expect(screen.getByRole('radio', { checked: true, name: '10 years' })).toBeTruthy();
  await save();
  expect(onChange).not.toHaveBeenCalled();
  await openTray();
  await press('No end');
  await save();
  expect(onChange.mock.calls).toEqual([[0]]);

  act(() => setFromOutside(10));
  await openTray();
  expect(screen.getByRole('radio', { checked: true, name: '10 years' })).toBeTruthy();
});

test('a single option is chosen at once', () => {
  draw((control: object) => (
    <TraySelectField label="Period" {...control} trayProps={{ options: periods.slice(1) }} />
  ));
  expect(onChange.mock.calls).toEqual([[10]]);
});

test('a calendar marks holidays and hands over the submitted day, as it begins here', async () => {
  const sent = answerRequests({
    status: 200,
    data: { holidays: { 2027: { 3: { 9: ['Nyepi'] } } } },
  });
  const onClose = jest.fn();
  draw((control: object) => <CalendarDateField label="Departure" onClose={onClose} {...control} />);
  await open('Departure');
  expect(sent[0]).toMatchObject({
    method: 'GET',
    url: expect.stringMatching(/\/holidays\/2026\/1\/24$/),
  });
  expect(screen.getByText('Nyepi')).toBeTruthy();

  fireEvent.press(screen.getAllByText('12')[0]);
  await goBack();
  expect(onClose).toHaveBeenCalledTimes(1);
  await open('Departure');
  await press('ins_general_button_submit');
  expect(onChange).not.toHaveBeenCalled();

  await open('Departure');
  fireEvent.press(screen.getAllByText('12')[0]);
  await press('ins_general_button_submit');
  expect(onChange.mock.calls).toEqual([[expect.any(Date)]]);
  const [[day]] = onChange.mock.calls;
  expect([day.getDate(), day.getHours()]).toEqual([12, 0]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a date picker reports another day only, from its beginning on an iPhone', async () => {
  const birth = new Date(1990, 2, 15);
  draw((control: object) => <DatePickerTrayField label="Birth" {...control} />, birth);
  const pick = async (date: Date) => {
    await open(/^Birth/);
    act(() => screen.UNSAFE_getByType(NativePicker).props.onValueChange({}, date));
    await press('Done');
  };
  await pick(new Date(1990, 2, 15, 14, 30));
  expect(onChange).not.toHaveBeenCalled();
  await pick(new Date(1990, 2, 16, 14, 30));
  expect(onChange.mock.calls).toEqual([[new Date(1990, 2, 16)]]);
});

test('each step of a traveler counts at once, however the tray is closed', async () => {
  const options = [
    { title: 'Adult', minValue: 1, maxValue: 2 },
    { title: 'Child', maxValue: 6 },
  ];
  draw(
    (control: object) => (
      <TravelerCountField label="Travelers" trayProps={{ options }} {...control} />
    ),
    [1, 0],
  );
  fireEvent.press(screen.getByTestId('tray-opener'));
  await finishMoving();
  const [addAdult, addChild] = screen.getAllByRole('button', { name: /^Increase/ });
  for (const button of [addAdult, addAdult, addChild]) fireEvent.press(button);
  await goBack();
  expect(onChange).toHaveBeenLastCalledWith([2, 1]);
  expect(screen.getByRole('button', { name: 'Travelers, 2 Adult, 1 Child' })).toBeTruthy();
});

test('Android opens a tray by the click that keys, switches and readers send to the named button', async () => {
  setPlatform('android');
  const options = [{ title: 'Adult', maxValue: 2 }];
  draw(
    (control: object) => (
      <TravelerCountField label="Travelers" trayProps={{ options }} {...control} />
    ),
    [1],
  );
  fireEvent(screen.getByRole('button', { name: /^Travelers, 1 Adult/ }), 'click', {});
  await finishMoving();
  expect(screen.getByRole('button', { name: /^Increase/ })).toBeTruthy();
});

test('a list loads each time it opens, tells of a failure, and finds what is typed', async () => {
  const banks = ['Bank Central Asia', 'CIMB Niaga'];
  const fetchData = jest.fn().mockRejectedValueOnce(new Error('away')).mockResolvedValue(undefined);
  const steps: unknown[] = [];
  render(
    <SearchableSelectField
      label="Bank"
      onOpen={() => steps.push('open')}
      onClose={() => steps.push('close')}
      onChange={(bank) => steps.push(bank)}
      alertInfo={{ alertType: 'info', title: 'Only banks of Indonesia' }}
      inputHeaderProps={{ data: banks, fetchData, renderItem: (bank) => <Text>{bank}</Text> }}
    />,
  );
  await open('Bank');
  expect(screen.queryByText('CIMB Niaga')).toBeNull();
  await press('Try Again');
  expect(screen.getByText('Only banks of Indonesia')).toBeTruthy();
  const search = (text: string) =>
    fireEvent.changeText(screen.getByTestId('ins_input_header'), text);
  search('paris');
  expect(screen.getByText('Search result not found')).toBeTruthy();
  expect(screen.queryByText('Only banks of Indonesia')).toBeNull();
  search('nIAGA');
  expect(screen.queryByText('Bank Central Asia')).toBeNull();
  await press('CIMB Niaga');
  expect(steps).toEqual(['open', 'close', 'CIMB Niaga']);
  await open('Bank');
  expect(screen.getByText('Bank Central Asia')).toBeTruthy();
  expect(fetchData).toHaveBeenCalledTimes(3);
});

test('choosing the chosen option again changes nothing', async () => {
  const options = [
    { value: '31', label: 'Jakarta' },
    { value: '32', label: 'Jawa Barat' },
  ];
  draw((control: object) => <OptionSelectField label="Province" options={options} {...control} />);
  await open('Province');
  await press('Jakarta');
  await open('Province, Jakarta');
  fireEvent.press(screen.getAllByText('Jakarta')[0]);
  await finishMoving();
  expect(onChange.mock.calls).toEqual([[options[0]]]);
});
