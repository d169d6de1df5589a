import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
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

test('on an iPhone the form ends above the suggestions, which stand on the keyboard', async () => {
  await openDialog({});
  // The window around it has one too, which is off.
  const [, form] = screen.UNSAFE_getAllByType(KeyboardAvoidingView);
  const [box] = form.children as (typeof form)[];
  const tellHeight = (element: typeof form | null, height: number) =>
    act(async () => {
      const layout = { x: 0, y: 0, width: 375, height };
      fireEvent(element ?? form, 'layout', { persist() {}, nativeEvent: { layout } });
    });
  const [page, keyboard, suggestions] = [600, 260, 160];
  await tellHeight(form.parent, page);
  const endCoordinates = { screenY: ZNKUtil.getAppBarHeight() + page - keyboard };
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates }));
  await tellHeight(box, page - suggestions);

  const { paddingBottom } = StyleSheet.flatten(box.props.style);
  const [fields] = form.findAllByType(ScrollView);
  const { marginBottom } = StyleSheet.flatten(fields.props.style);
  expect(paddingBottom + marginBottom).toBe(keyboard);
});
