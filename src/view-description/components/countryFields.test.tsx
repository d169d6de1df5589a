import { openForm } from '@host/testing/openForm';
import { act, fireEvent, screen } from '@testing-library/react-native';

beforeEach(() => jest.useFakeTimers());

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));
const press = (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  finishMoving();
};
const search = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

const country = { id: 'country', componentName: 'CountryField', title: 'Country' };
const phone = { id: 'phone', componentName: 'PhoneNumberField', label: 'Number' };

test('a country is searched by its name alone, and each search starts afresh', async () => {
  const { getValues } = await openForm([{ ...country, defaultValue: 'nowhere' }]);
  press('Country');
  search('Search country', 'TH');
  expect(screen.queryByText('Austria')).toBeNull();
  search('Search country', 'THAIL');
  press('CLOSE');
  expect(getValues()).toEqual({ country: 'nowhere' });

  press('Country');
  expect(screen.getByText('Austria')).toBeVisible();
  search('Search country', 'thail');
  press('Thailand');
  expect(getValues()).toEqual({ country: 'TH' });
  expect(screen.getByDisplayValue('Thailand')).toBeTruthy();
});

test('a prefix is searched by all that a country has, and judged by no rule', async () => {
  const rule = { type: 'required', message: 'Missing' };
  const { getValues, validate } = await openForm([{ ...phone, validations: [rule] }]);
  expect(getValues()).toEqual({ phone: { countryCode: '+62' } });
  expect(validate()).toEqual({ phone: { phoneNumber: 'Missing' } });
  for (const [keyword, row, prefix] of [
    ['66', /Thailand \(TH\)/, '+66'],
    ['vn', /Vietnam \(VN\)/, '+84'],
  ] as const) {
    press(/^Country Code/);
    search('Enter country name', keyword);
    press(row);
    expect(getValues()).toEqual({ phone: { countryCode: prefix } });
  }
});

test.each([
  ['the user’s country alone', { availableCountry: ['ID'] }, '+62', true],
  ['another country alone', { availableCountry: ['TH'] }, undefined, true],
  ['several countries', { availableCountry: ['TH', 'VN'] }, undefined, false],
  ['none named', { availableCountry: [], defaultValue: { countryCode: '+66' } }, '+66', false],
])('with %s on offer the prefix starts accordingly', async (_, node, countryCode, disabled) => {
  const { getValues } = await openForm([{ ...phone, ...node }]);
  expect(getValues()).toEqual({ phone: { countryCode } });
  expect(screen.getByRole('button', { name: /^Country Code/, disabled })).toBeTruthy();
});
