import { openForm } from '@host/testing/openForm';
import { act, fireEvent, screen, within } from '@testing-library/react-native';

beforeEach(() => jest.useFakeTimers());

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));
const open = (label: string) => {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${label}`) }));
  finishMoving();
};
const pick = (label: string) => fireEvent.press(screen.getByRole('radio', { name: label }));
const close = (button: string) => {
  fireEvent.press(screen.getByRole('button', { name: button }));
  finishMoving();
};
const choose = (field: string, option: string) => {
  open(field);
  pick(option);
  close('Done');
};

const options = [
  { value: 'ktp', label: 'Identity card' },
  { value: 'pass', label: 'Passport', fieldGroup: 'passport' },
  { value: 0, label: 'None', fieldGroup: 'passport' },
];
const document = { id: 'document', componentName: 'SelectField', title: 'Document', options };

test('a choice counts when it is confirmed, and only then', async () => {
  const onChange = jest.fn();
  const { getValues } = await openForm([document], { onChange });
  open('Document');
  pick('Passport');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  finishMoving();
  open('Document');
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  pick('Passport');
  close('Cancel');
  expect(onChange).not.toHaveBeenCalled();

  choose('Document', 'Passport');
  expect(getValues()).toEqual({ document: 'pass' });
  expect(within(screen.getByTestId('field-document')).getByDisplayValue('Passport')).toBeTruthy();
  expect(onChange).toHaveBeenCalledTimes(1);
  open('Document');
  close('Done');
  expect(onChange).toHaveBeenCalledTimes(2);
});

test.each([
  [{}, 'Done', 'Cancel'],
  [{ buttonText: 'Choose' }, 'Done', 'Cancel'],
  [{ primaryButtonText: '', buttonText: 'Choose' }, 'Choose', 'Cancel'],
  [{ primaryButtonText: null, secondaryButtonText: 'Back' }, 'Done', 'Back'],
  [{ primaryButtonText: 'Take it', buttonText: 'Choose' }, 'Take it', 'Cancel'],
  [{ componentName: 'SelectConditionalField', buttonText: 'Choose' }, 'Choose', 'Cancel'],
  [{ componentName: 'SelectConditionalField', buttonText: '' }, 'Done', 'Cancel'],
])('a select with %j has the buttons "%s" and "%s"', async (texts, primary, secondary) => {
  await openForm([{ ...document, ...texts }]);
  open('Document');
  const buttons = screen.getAllByRole('button').slice(-2);
  expect(buttons.map((button) => within(button).getByText(/./).props.children)).toEqual([
    secondary,
    primary,
  ]);
});

test('an option brings its own fields, and a value that is not on offer goes', async () => {
  const number = { id: 'number', type: 'FIELD', componentName: 'InputField', label: 'Number' };
  const { getValues } = await openForm(
    [
      {
        ...document,
        componentName: 'SelectConditionalField',
        fieldGroupList: { passport: [number] },
      },
    ],
    { prefill: { form: { document: 'visa' } } },
  );
  expect(getValues()).toEqual({ document: undefined });
  choose('Document', 'Passport');
  fireEvent.changeText(screen.getByLabelText('Number'), 'X1');
  expect(getValues()).toEqual({ document: 'pass', number: 'X1' });
  choose('Document', 'None');
  expect(screen.queryByLabelText('Number')).toBeNull();
});

const within2 = (...group: string[]) => ({ group });
const place = {
  id: 'place',
  componentName: 'NestedSelectField',
  descendant: [
    {
      id: 'country',
      title: 'Country',
      options: [
        { value: 'id', label: 'Indonesia' },
        { value: 'vn', label: 'Vietnam' },
        { value: 'x', label: 'Never offered', ...within2('id') },
      ],
    },
    {
      id: 'province',
      title: 'Province',
      options: [
        { value: 'java', label: 'West Java', ...within2('id') },
        { value: 'hue', label: 'Thua Thien Hue', ...within2('vn') },
        { value: 'other', label: 'Other' },
      ],
    },
    {
      id: 'city',
      title: 'City',
      options: [{ value: 'bandung', label: 'Bandung', ...within2('java') }],
    },
  ],
};

test('each level of a nested select offers what fits the one before', async () => {
  const defaultValue = { country: 'id', province: 'java', city: 'hanoi' };
  const { getValues, validate } = await openForm([
    { ...place, defaultValue, validations: [{ type: 'required', message: 'Missing' }] },
  ]);
  expect(getValues()).toEqual({ place: { country: 'id', province: 'java', city: undefined } });
  choose('City', 'Bandung');

  open('Country');
  expect(screen.queryByText('Never offered')).toBeNull();
  pick('Vietnam');
  close('Done');
  // The province went with its country. The city waits for the next one.
  expect(getValues()).toEqual({
    place: { country: 'vn', province: undefined, city: 'bandung' },
  });
  expect(screen.queryByRole('button', { name: /^City/ })).toBeNull();
  expect(validate()).toEqual({ place: { province: 'Missing' } });

  choose('Province', 'Thua Thien Hue');
  expect(getValues()?.place).toEqual({ country: 'vn', province: 'hue', city: undefined });
  expect(validate()).toEqual({ place: { city: 'Missing' } });
});
