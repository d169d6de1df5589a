import { host } from '@host/testing/host';
import { openForm } from '@host/testing/openForm';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const faults = () => host.events.filter(({ kind }) => kind === 'error').length;

const required = [{ type: 'required', message: 'Missing' }];
const email = {
  id: 'email',
  componentName: 'InputField',
  type: 'FIELD',
  label: 'Email',
  validations: required,
};
const picture = { id: 'picture', componentName: 'Title', text: 'Only to be seen' };

const trigger = [{ id: 'trigger', componentName: 'Title', text: 'Open' }];
const closedTab = { id: 'tab', componentName: 'VerticalContainer', children: [email, picture] };

test.each<[componentName: string, node: object, opener: string]>([
  ['Tray', { trigger, children: [email, picture] }, 'tray-opener'],
  ['Popup', { trigger, children: [email, picture] }, 'tray-opener'],
  ['FullScreenModal', { trigger, children: [email, picture] }, 'tray-opener'],
  ['TabView', { title: ['One', 'Two'], children: [picture, closedTab] }, 'Two'],
])(
  'fields in a closed %s are checked and sent like the rest',
  async (componentName, node, opener) => {
    const { validate, getValues } = await openForm(
      [{ id: 'more', type: undefined, componentName, ...node }],
      { onTrack: () => {} },
    );
    expect(screen.queryByLabelText('Email')).toBeNull();
    expect(validate()).toEqual({ email: 'Missing' });

    fireEvent.press(screen.queryByTestId(opener) ?? screen.getByText(opener));
    finishMoving();
    expect(screen.getByText('Missing')).toBeVisible();
    fireEvent.changeText(screen.getByLabelText('Email'), 'ayu@mail.com');
    if (opener === 'Two') press('One');
    else fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
    finishMoving();
    expect(screen.queryByLabelText('Email')).toBeNull();
    expect(validate()).toBeNull();
    expect(getValues()).toEqual({ email: 'ayu@mail.com' });
    expect(faults()).toBe(0);
  },
);

test('what a condition takes away is neither sent nor in the way', async () => {
  const { validate, getValues } = await openForm([
    {
      id: 'insured',
      componentName: 'CheckboxConditionalField',
      checkboxLabel: 'Insure me',
      secondary: [{ id: 'cover', componentName: 'SimpleForm', type: 'FORM', children: [email] }],
    },
  ]);
  const box = screen.getByRole('checkbox', { name: 'Insure me' });
  fireEvent.press(box);
  expect(validate()).toEqual({ cover: { email: 'Missing' } });
  fireEvent.press(box);
  expect(validate()).toBeNull();
  expect(getValues()).toEqual({ insured: false });
});

const day = { componentName: 'DateField', label: 'Field' };
const choice = { title: 'Field', options: [null, { value: 'a', label: 'First' }, null] };

test.each<[fault: string, node: object, prefill: unknown, reports: number]>([
  ['an unfinished limit', { ...day, minDate: { year: 2027 }, maxDate: {} }, undefined, 1],
  ['a day without a month', day, { year: 2027, day: 1 }, 1],
  ['a text as a time', { componentName: 'TimeField', label: 'Field' }, '7:30', 1],
  ['a record as a text', { label: 'Field' }, { a: 1 }, 1],
  ['a record as a helper text', { label: 'Field', helperText: { a: 1 } }, undefined, 1],
  ['a record as a country', { componentName: 'CountryField', title: 'Field' }, { a: 1 }, 1],
  ['a text as two parts', { componentName: 'PhoneNumberField', label: 'Field' }, '+62812', 1],
  ['empty options', { componentName: 'SelectField', ...choice }, undefined, 0],
  ['empty check boxes', { componentName: 'CheckboxGroupField', ...choice }, 'a', 1],
  ['empty radio buttons', { componentName: 'RadioButtonGroupField', ...choice }, { a: 1 }, 1],
  [
    'rules without a limit, a message, a type',
    {
      label: 'Field',
      validations: [
        null,
        { type: 'minLength' },
        { type: 'regex', value: '^A' },
        { value: 1 },
        ...required,
      ],
    },
    undefined,
    3,
  ],
])(
  '%s costs no more than itself: the field stays, and stays required',
  async (_fault, node, prefill, reports) => {
    const field = { id: 'field', componentName: 'InputField', validations: required, ...node };
    const { validate } = await openForm([field], { prefill: { form: { field: prefill } } });
    expect(screen.getAllByText(/Field|First/).length).toBeGreaterThan(0);
    expect(JSON.stringify(validate())).toContain('Missing');
    expect(faults()).toBe(reports);
  },
);

test('an empty stepper costs itself, and counts of a wrong kind start anew', async () => {
  const steppers = [null, { title: 'Adults', minNumber: 1 }];
  const { getValues } = await openForm(
    [{ id: 'people', componentName: 'StepperGroupField', label: 'People', steppers }],
    { prefill: { form: { people: 'two' } } },
  );
  expect(getValues()).toEqual({ people: undefined });
  expect(faults()).toBe(1);
});

test.each<[fields: ViewDescriptionNode[], reports: number]>([
  [[email, { ...email, id: 'second' }], 0],
  [[email, { ...email, label: 'Again' }], 1],
  [[email, { ...email, id: undefined }], 1],
])('ids that are missing or used twice are reported', async (fields, reports) => {
  await openForm(fields);
  expect(screen.getAllByLabelText(/Email|Again/)).toHaveLength(2);
  expect(faults()).toBe(reports);
});
