import { callsTo } from '@host/testing/host';
import { openForm } from '@host/testing/openForm';
import { fireEvent, screen } from '@testing-library/react-native';

beforeEach(() => jest.useFakeTimers());

const press = (text: string) => fireEvent.press(screen.getByText(text));
const label = (text: string) => ({ id: text, componentName: 'Title', text });
const required = [{ type: 'required', message: 'Missing' }];

test.each<[node: object, given: object]>([
  [
    {},
    { keyboardType: 'default', autoCapitalize: 'none', multiline: false, 'aria-required': false },
  ],
  [{ validations: required }, { 'aria-required': true }],
  [{ keyboard: 'NAME' }, { keyboardType: 'default', autoCapitalize: 'words' }],
  [{ keyboard: 'EMAIL' }, { keyboardType: 'email-address', autoCapitalize: 'none' }],
  [{ inputType: 'PASSWORD' }, { secureTextEntry: true }],
  [{ enabled: false }, { editable: false }],
  [{ componentName: 'TextAreaField', multiline: false }, { multiline: true }],
])('an input with %j gets %j', async (node, given) => {
  await openForm([{ id: 'text', componentName: 'InputField', label: 'Text', ...node }]);
  expect(screen.getByLabelText('Text').props).toMatchObject(given);
});

test.each([
  [undefined, null],
  ['', null],
  [0, null],
  ['20', '3 / 20'],
  [20, '3 / 20'],
])('an input with maxChar %j counts %j', async (maxChar, count) => {
  await openForm([{ id: 'text', componentName: 'InputField', defaultValue: 'abc', maxChar }]);
  expect(screen.queryByText(/\d+ \/ \d+/)?.props.children ?? null).toEqual(count);
});

test('the fields start with their defaults, take what is chosen, and show their errors', async () => {
  const options = [
    { value: 'a', label: 'First' },
    { value: 'b', label: 'Second' },
  ];
  const { getValues, validate } = await openForm([
    { id: 'agreed', componentName: 'CheckboxField', label: 'Agreed' },
    { id: 'seat', componentName: 'RadioButtonGroupField', defaultValue: 'b', options },
    {
      id: 'extras',
      componentName: 'CheckboxGroupField',
      title: 'Extras',
      helperText: 'At most one',
      options: [
        { value: 1, label: 'Meal' },
        { value: 2, label: 'Blanket' },
      ],
      validations: [{ type: 'maxSelected', value: 1, message: 'One is enough' }],
    },
    { id: 'campaign', componentName: 'HiddenField', validations: required },
    {
      id: 'box',
      componentName: 'BoxAccordionField',
      title: 'Conditions',
      isCollapsed: false,
      defaultValue: 'v2',
      children: [label('All of them')],
    },
    { id: 'remind', componentName: 'SwitchField', label: 'Remind me' },
  ]);
  expect(getValues()).toEqual({ seat: 'b', box: 'v2', remind: false });

  press('Agreed');
  press('First');
  press('Blanket');
  press('Meal');
  fireEvent(screen.getByRole('switch', { name: 'Remind me' }), 'valueChange', true);
  expect(getValues()).toMatchObject({ agreed: true, seat: 'a', extras: [2, 1], remind: true });
  expect(validate()).toEqual({ extras: 'One is enough', campaign: 'Missing' });
  expect(screen.getByText('One is enough')).toBeVisible();
  press('Blanket');
  expect(screen.getByText('At most one')).toBeVisible();
  press('Agreed');
  expect(getValues()).toMatchObject({ agreed: false, extras: [1] });

  expect(screen.queryByText('All of them')).toBeNull();
  press('Conditions');
  expect(screen.getByText('All of them')).toBeVisible();
});

test('a ticked box brings more, which keeps what was entered', async () => {
  const onTrack = jest.fn();
  const link = {
    ...label('Cover'),
    componentName: 'DeepLinkLabel',
    label: 'Cover',
    deepLink: 'x:1',
  };
  const { getValues } = await openForm(
    [
      {
        id: 'insured',
        componentName: 'CheckboxConditionalField',
        checkboxLabel: 'Insure me',
        primary: [link],
        secondary: [{ id: 'heir', type: 'FIELD', componentName: 'InputField', label: 'Heir' }],
      },
    ],
    { onTrack },
  );
  expect(getValues()).toEqual({ insured: false });
  expect(screen.queryByLabelText('Heir')).toBeNull();
  const box = screen.getByRole('checkbox', { name: 'Insure me' });
  fireEvent.press(box);
  fireEvent.changeText(screen.getByLabelText('Heir'), 'Budi');
  fireEvent.press(box);
  expect(screen.queryByLabelText('Heir')).toBeNull();
  fireEvent.press(box);
  expect(screen.getByLabelText('Heir').props.value).toBe('Budi');

  press('Cover');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['x:1']]);
  expect(onTrack).not.toHaveBeenCalled();
});

test('a switch explains itself in short until more is asked for', async () => {
  const node = { id: 'remind', componentName: 'SwitchField', description: 'The whole text' };
  await openForm([{ ...node, shortDescription: 'In short' }]);
  expect(screen.queryByText('The whole text')).toBeNull();
  press('Learn More');
  expect(screen.getByText('The whole text')).toBeVisible();
  expect(screen.queryByText('Learn More')).toBeNull();

  screen.unmount();
  await openForm([node]);
  expect(screen.getByText('The whole text')).toBeVisible();
  expect(screen.queryByText('Learn More')).toBeNull();
});
