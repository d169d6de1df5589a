/*
 * Checks where a text comes from, first the table of the language, then the English defaults, then
 * the key itself, and how its placeholders are filled. Small tables take the place of English and
 * Indonesian, while the help center texts are the real ones. The chosen language is module state,
 * so it is reset after each test.
 */
import { getLanguage, getText, setLanguage } from './i18nFacade';

afterEach(() => setLanguage('en'));

// Jest lifts these calls above the imports, so the facade already loads with this table.
jest.mock('./tables/en', () => ({
  __esModule: true,
  default: {
    greeting: 'Hello',
    only_english: 'Ends in {{days}} days',
    price: '{{price}} each, {{price_note}}',
    cx_helpcenter_contact_us_link_button: 'Write to us',
  },
}));
jest.mock('./tables/id', () => ({
  __esModule: true,
  default: { greeting: 'Halo, {{name}}' },
}));

// 'id-ID' reads the table of 'id' and 'xx' the English one, yet `getLanguage` returns both as
// given. The value '$& $1 {{x}}' has to arrive letter for letter, neither taken as a replacement
// pattern nor searched for placeholders, and the missing `price_note` leaves nothing behind.
// 'toString' is found on any object, but as a function, so the key comes back.
test.each`
  language   | key                                       | params                      | text
  ${'en'}    | ${'greeting'}                             | ${{ name: 'Ayu' }}          | ${'Hello'}
  ${'id'}    | ${'greeting'}                             | ${{ name: 'Ayu' }}          | ${'Halo, Ayu'}
  ${'id-ID'} | ${'greeting'}                             | ${{}}                       | ${'Halo, '}
  ${'id'}    | ${'only_english'}                         | ${{ days: 0 }}              | ${'Ends in 0 days'}
  ${'xx'}    | ${'greeting'}                             | ${undefined}                | ${'Hello'}
  ${'en'}    | ${'price'}                                | ${{ price: '$& $1 {{x}}' }} | ${'$& $1 {{x}} each, '}
  ${'id'}    | ${'hc_contact_card_title'}                | ${undefined}                | ${'Need a helping hand?'}
  ${'en'}    | ${'cx_helpcenter_contact_us_link_button'} | ${undefined}                | ${'Write to us'}
  ${'id'}    | ${'no_such_key'}                          | ${{ name: 'Ayu' }}          | ${'no_such_key'}
  ${'en'}    | ${'toString'}                             | ${undefined}                | ${'toString'}
`('$key in $language reads "$text"', ({ language, key, params, text }) => {
  setLanguage(language);
  expect(getLanguage()).toBe(language);
  expect(getText(key, params)).toBe(text);
});
