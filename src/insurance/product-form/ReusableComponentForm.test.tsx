import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo } from '@host/testing/host';
import NativePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { createAppStore } from '@/shared/store/createAppStore';
import { SmartKeyTexts } from '@/shared/text/SmartKeyTexts';
import type { ReusableComponent } from './ReusableComponent';
import type { ReusableComponentAnswer } from './ReusableComponentAnswer';
import { ReusableComponentForm, type ReusableComponentFormHandle } from './ReusableComponentForm';

type Answer = Partial<ReusableComponentAnswer>;

const [red, blue, green] = ['red', 'blue', 'green'].map((value) => ({ value, label: value }));
const options = [red, blue, green];
const day = { year: 2027, month: 3, day: 5 };
const laterDay = { ...day, day: 9 };
const time = { hour: 9, minute: 5 };
const moment = { monthDayYear: day, hourMinute: time };

/** A question as the backend sends it, of which the test says only what matters. */
const ask = (question: object) =>
  ({
    id: 'it',
    title: 'It',
    isEnabled: true,
    microcopy: null,
    ...question,
  }) as object as ReusableComponent;

function open(questions: object[], preFill?: Answer[]) {
  const form = createRef<ReusableComponentFormHandle>();
  const data = questions.map(ask);
  const store = createAppStore({ middlewares: insuranceMiddlewares });
  const draw = (answers?: Answer[]) => (
    <Provider store={store}>
      <SmartKeyTexts>
        <ReusableComponentForm
          ref={form}
          data={data}
          preFill={answers as ReusableComponentAnswer[] | undefined}
        />
      </SmartKeyTexts>
    </Provider>
  );
  const { rerender } = render(draw(preFill));
  return {
    getValue: () => form.current?.getValue(),
    validate() {
      let isValid: boolean | undefined;
      act(() => {
        isValid = form.current?.validate();
      });
      return isValid;
    },
    fill: (answers: Answer[]) => rerender(draw(answers)),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  answerFromSamples();
});
afterEach(() => jest.useRealTimers());

const wait = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};

test.each<[ReusableComponent['fieldType'], object, Answer]>([
  ['TEXT', {}, { inputFieldAnswer: 'Ayu' }],
  ['DROPDOWN', { type: 'TRAY', options }, { dropdownAnswer: blue }],
  ['DROPDOWN_ALERT', { type: 'PAGE', options }, { dropdownAnswer: blue }],
  ['DROPDOWN_NESTED', { type: 'TRAY', options }, { dropdownAnswer: blue }],
  ['DROPDOWN_COUNTRIES', {}, { dropdownAnswer: { value: 'ID', label: 'Indonesia' } }],
  ['RADIO', { options }, { radioAnswer: green }],
  ['CHECKBOX', { options }, { checkboxAnswer: [red, green] }],
  ['DATE', { type: 'DEFAULT' }, { dateAnswer: day }],
  ['TIME', {}, { timeAnswer: time }],
  ['DATE_TIME', {}, { dateTimeAnswer: moment }],
  ['FILE', {}, { fileAnswer: [{ url: '/a.jpg' }, { url: '/b.jpg', path: 'b' }] }],
  ['PHONENUMBER', {}, { phoneNumberAnswer: { countryCode: '+62', phoneNumber: '8123' } }],
  ['AIRPORT', {}, { airportAnswer: 'CGK' }],
  ['TRAVELER', { defaultValues: [1, 0, 0] }, { travelerAnswer: [2, 1, 0] }],
  ['TRAVEL_DATE', { type: 'CALENDAR' }, { travelDateAnswer: [day, laterDay] }],
])('an earlier answer to %s is there again, and is sent again', (fieldType, field, answer) => {
  const given = { id: 'it', title: 'It', type: fieldType, ...answer };
  const { getValue, fill } = open(
    [
      { id: 'label', fieldType: 'LABEL' },
      { fieldType, field },
    ],
    [given],
  );
  expect(getValue()).toEqual([given]);
  fill([{ id: 'it', type: fieldType }]);
  expect(getValue()).toEqual([{ id: 'it', title: 'It', type: fieldType }]);
});

const REQUIRED = 'Please fill this required field';
const isMandatory = true;

test.each<[string, object, Answer, string | undefined]>([
  [
    'a short text',
    { fieldType: 'TEXT', field: { minChars: 3, maxChars: 9 } },
    { inputFieldAnswer: 'Al' },
    'minimum length is 3 digit',
  ],
  [
    'a text without a bound',
    { fieldType: 'TEXT', field: { minChars: 0 } },
    { inputFieldAnswer: 'Al' },
    undefined,
  ],
  [
    'a text of another pattern',
    {
      fieldType: 'TEXT',
      field: { type: 'NUMERIC', regex: '^\\d{5}$', regexErrorMessage: 'Five digits' },
    },
    { inputFieldAnswer: '123' },
    'Five digits',
  ],
  [
    'a number without its code',
    { fieldType: 'PHONENUMBER', isMandatory },
    { phoneNumberAnswer: { phoneNumber: '81234' } },
    REQUIRED,
  ],
  [
    'an optional number without its code',
    { fieldType: 'PHONENUMBER' },
    { phoneNumberAnswer: { phoneNumber: '81234' } },
    undefined,
  ],
  [
    'one box of two',
    { fieldType: 'CHECKBOX', field: { options, minSelected: 2 } },
    { checkboxAnswer: [red] },
    'Minimum selected item is 2',
  ],
  [
    'no box at all',
    { fieldType: 'CHECKBOX', field: { options, minSelected: 2 } },
    { checkboxAnswer: [] },
    undefined,
  ],
  ['no radio button', { fieldType: 'RADIO', isMandatory, field: { options } }, {}, REQUIRED],
  [
    'the latest time',
    { fieldType: 'TIME', field: { minTime: time, maxTime: time } },
    { timeAnswer: time },
    undefined,
  ],
  [
    'a time too late',
    { fieldType: 'TIME', field: { maxTime: { hour: 9, minute: 0 } } },
    { timeAnswer: time },
    'Maximum time allowed is 09:00',
  ],
  [
    'the only moment',
    { fieldType: 'DATE_TIME', field: { minDateTime: moment, maxDateTime: moment } },
    { dateTimeAnswer: moment },
    undefined,
  ],
  [
    'a moment too early',
    { fieldType: 'DATE_TIME', field: { minDateTime: { ...moment, monthDayYear: laterDay } } },
    { dateTimeAnswer: moment },
    'Minimum date time allowed is 9 Mar 2027, 09:05',
  ],
  [
    'a moment with half of each bound',
    {
      fieldType: 'DATE_TIME',
      field: { minDateTime: { monthDayYear: laterDay }, maxDateTime: { hourMinute: time } },
    },
    { dateTimeAnswer: moment },
    undefined,
  ],
  ['a trip without a day', { fieldType: 'TRAVEL_DATE', isMandatory, field: {} }, {}, REQUIRED],
])('%s is judged', async (_, question, answer, message) => {
  const { fieldType } = ask(question);
  const { validate } = open([question], [{ id: 'it', type: fieldType, ...answer }]);
  expect(validate()).toBe(!message);
  if (message) expect(screen.getAllByText(message)).not.toHaveLength(0);
});

test('a choice fills other fields at once; earlier answers to those stay', async () => {
  const nestedValue = { red: { name: 'Rose', shade: green }, blue: { name: 'Iris' } };
  const questions = [
    { fieldType: 'DROPDOWN_NESTED', field: { type: 'PAGE', options, nestedValue } },
    { id: 'name', fieldType: 'TEXT' },
    { id: 'shade', fieldType: 'DROPDOWN', field: { type: 'PAGE', options } },
    // Chosen by itself when it appears.
    {
      id: 'only',
      fieldType: 'DROPDOWN_NESTED',
      field: { type: 'TRAY', options: [red], nestedValue: { red: { name: 'Poppy' } } },
    },
  ];
  const { getValue } = open(questions, [{ id: 'name', type: 'TEXT', inputFieldAnswer: 'Lily' }]);
  const answerTo = (id: string) => {
    const answer = getValue()?.find((candidate) => candidate.id === id);
    return answer?.inputFieldAnswer ?? answer?.dropdownAnswer;
  };
  await wait();
  expect([answerTo('only'), answerTo('name')]).toEqual([red, 'Lily']);

  const choose = async (label: string) => {
    fireEvent.press(screen.getAllByRole('button', { name: /^It/ })[0]);
    await wait();
    fireEvent.press(screen.getAllByText(label).at(-1) as never);
    expect(answerTo('it')).toMatchObject({ label });
  };
  await choose('red');
  expect([answerTo('name'), answerTo('shade')]).toEqual(['Rose', green]);
  await wait();
  await choose('blue');
  expect([answerTo('name'), answerTo('shade')]).toEqual(['Iris', green]);
});

test('the same answers in a new list leave alone what was typed', () => {
  const earlier = () => [{ id: 'it', type: 'TEXT' as const, inputFieldAnswer: 'Ayu' }];
  const { getValue, fill } = open([{ fieldType: 'TEXT' }], earlier());
  fireEvent.changeText(screen.getByDisplayValue('Ayu'), 'Budi');
  fill(earlier());
  expect(getValue()?.[0].inputFieldAnswer).toBe('Budi');
});

test('a round trip needs both days, and a return that is overtaken is asked for anew', async () => {
  const { getValue, validate } = open(
    [
      {
        fieldType: 'TRAVEL_DATE',
        field: { departureDateTitle: 'Departure', returnDateTitle: 'Return' },
      },
    ],
    [{ id: 'it', type: 'TRAVEL_DATE', travelDateAnswer: [day, laterDay] }],
  );
  const turn = () => fireEvent(screen.getByRole('switch'), 'valueChange', true);
  const pick = async (title: RegExp, date: Date) => {
    fireEvent.press(screen.getByRole('button', { name: title }));
    await wait();
    act(() => screen.UNSAFE_getByType(NativePicker).props.onValueChange({}, date));
    await press('Done');
  };
  await pick(/^Departure/, new Date(2027, 2, 10));
  expect(getValue()?.[0].travelDateAnswer?.[1]).toBeUndefined();
  expect(validate()).toBe(false);
  await pick(/^Return/, new Date(2027, 2, 12));
  expect(validate()).toBe(true);

  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  expect(getValue()?.[0].travelDateAnswer).toEqual([{ ...day, day: 10 }]);
  expect(screen.queryByText(/^Return/)).toBeNull();
  turn();
  expect(validate()).toBe(false);
});

test.each([-3, 3])('days that all lie %d years away can be picked', async (years) => {
  const year = new Date().getFullYear() + years;
  const bounds = { minDate: { year, month: 3, day: 5 }, maxDate: { year, month: 3, day: 9 } };
  const { getValue } = open([{ fieldType: 'DATE', field: { type: 'CALENDAR', ...bounds } }]);
  fireEvent.press(screen.getByRole('button', { name: /^It/ }));
  await wait();
  fireEvent.press(screen.getByRole('button', { name: /\b7\b/, disabled: false }));
  await press('Submit');
  expect(getValue()?.[0].dateAnswer).toEqual({ year, month: 3, day: 7 });
});

test('photos are sent in turn; one that fails holds the form until it is sent again', async () => {
  const exceptions: Record<string, number | object | undefined> = {};
  const sent = answerFromSamples('', exceptions);
  const { getValue, validate } = open([{ fieldType: 'FILE', isMandatory, field: { maxFiles: 3 } }]);
  const statuses = () =>
    screen.getAllByText(/^(Queued|Uploading|Upload )/).map(({ props }) => props.children);

  // Two buttons in a hurry open one picker.
  fireEvent.press(screen.getByText('Take a Photo'));
  exceptions.uploadPhoto = {};
  await press('Browse');
  expect(callsTo('QVNPhotoPicker', 'openPhotoPicker')).toEqual([[3, true, 3000, true]]);
  expect(callsTo('QVNPhotoPicker', 'openCamera')).toEqual([]);
  await wait();
  expect(statuses()).toEqual(Array(3).fill('Upload failed'));
  expect(validate()).toBe(false);
  screen.getByText('Some of photos failed to upload');

  exceptions.uploadPhoto = undefined;
  // All three at once: none may take the place of another.
  for (const button of screen.getAllByLabelText(/^Retry/)) fireEvent.press(button);
  expect(statuses()).toEqual(Array(3).fill('Queued...'));
  await wait();
  expect(validate()).toBe(true);
  expect(getValue()?.[0].fileAnswer).toHaveLength(3);
  expect(sent.at(-1)?.body).toEqual({ uploadPhoto: { id: 'it' } });

  await press('Browse');
  screen.getByText('Maximum allowed files is 3');
  fireEvent.press(screen.getByLabelText('Delete, It (1)'));
  expect(getValue()?.[0].fileAnswer).toHaveLength(2);
  await wait(3000);
  expect(screen.queryByText('Maximum allowed files is 3')).toBeNull();
});
