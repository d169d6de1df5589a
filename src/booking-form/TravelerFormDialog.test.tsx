import { drawnStyles } from '@host/testing/drawnStyles';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions } from 'react-native';
import { TravelerFormDialog } from './TravelerFormDialog';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const field = (id: string, componentName: string, validations?: object) => ({
  id,
  componentName,
  type: 'FIELD',
  validations,
});

const form = [
  {
    id: 'travelerForm',
    componentName: 'SimpleForm',
    type: 'FORM',
    children: [
      field('name.first', 'InputField', { type: 'required', message: 'Who are you?' }),
      field('name.last', 'InputField', { type: 'required', message: 'Of which family?' }),
      field('phoneNumber', 'PhoneNumberField'),
    ],
  },
];

async function openDialog(travelerForm: object) {
  const calls = { onSave: jest.fn(), onCloseButtonPress: jest.fn() };
  render(<TravelerFormDialog {...calls} isVisible form={form} preFill={{ travelerForm }} />);
  await act(async () => {});
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  press('Save');
  return { ...calls, press };
}

test.each([
  ['0812', '812'],
  ['000', ''],
  ['812', '812'],
  [812, '812'],
])('the number %s is saved as "%s"', async (phoneNumber, saved) => {
  const name = { 'name.first': 'Ayu', 'name.last': 'Ayu' };
  const phone = { countryCode: '+62', phoneNumber };
  const { onSave, onCloseButtonPress } = await openDialog({ ...name, phoneNumber: phone });
  const travelerForm = { ...name, phoneNumber: { ...phone, phoneNumber: saved } };
  expect(onSave.mock.calls).toEqual([[{ travelerForm }]]);
  expect(onCloseButtonPress).toHaveBeenCalledTimes(1);
});

test('the first thing that is wrong is said, and nothing is saved', async () => {
  const { onSave, onCloseButtonPress } = await openDialog({});
  expect(screen.getAllByText('Who are you?')).toHaveLength(2);
  expect(screen.getAllByText('Of which family?')).toHaveLength(1);
  expect(onSave).not.toHaveBeenCalled();
  expect(onCloseButtonPress).not.toHaveBeenCalled();
});

test('a name with the same word twice is asked about before it is saved', async () => {
  const { onSave, press } = await openDialog({
    'name.first': 'Ayu Lestari',
    'name.last': 'Lestari',
  });
  press('No, I will change it');
  expect(onSave).not.toHaveBeenCalled();
  press('Save');
  press('Yes');
  expect(onSave).toHaveBeenCalledTimes(1);
});

test('somebody who becomes known later does not mix with the person who is being typed', async () => {
  const handlers = { onSave: jest.fn(), onCloseButtonPress: jest.fn() };
  render(<TravelerFormDialog {...handlers} isVisible form={form} />);
  await act(async () => {});
  fireEvent.changeText(screen.getByLabelText('name.first'), 'Bima');
  const ayu = { travelerForm: { 'name.first': 'Ayu', 'name.last': 'Lestari' } };
  screen.rerender(<TravelerFormDialog {...handlers} isVisible form={form} preFill={ayu} />);
  await act(async () => {});
  screen.getByDisplayValue('Bima');
  expect(screen.queryByDisplayValue('Lestari')).toBeNull();
});

test('on an iPhone the form leaves room for the keyboard, whatever its suggestions take', async () => {
  await openDialog({});
  const endCoordinates = { screenY: Dimensions.get('window').height - 260, height: 260 };
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates }));
  expect(drawnStyles()).toContainEqual(expect.objectContaining({ paddingBottom: 260 }));
});
