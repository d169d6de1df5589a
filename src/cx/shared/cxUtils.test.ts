/*
 * Pins down the text keys, phone number lists and word checks that come out of the backend's flags
 * and keywords. The helpers under test work on their arguments alone, so the tests need no host or
 * mocks. The phone number test compares order as well as content, since the lists keep a fixed
 * order.
 */
import {
  generateCardFooterKey,
  generateKeyCopy,
  getLangFromKeyword,
  isStatusOffline,
  separatePhoneNumberByCountry,
  toBoolean,
} from './cxUtils';

const open = { enableCallAction: true, enableChatAction: true, enableEmailAction: true };

// A channel counts as closed when its flag is false, null or missing, so undefined flags name all
// three. The footer leaves email out: the third row gives '_chat_email' in the description but
// just '_Chat' in the footer.
test.each`
  flags                                                            | isPriority | description                          | footer
  ${open}                                                          | ${false}   | ${'description'}                     | ${'BookingCard_Non_Maintenance'}
  ${{ ...open, enableCallAction: false }}                          | ${false}   | ${'description_call'}                | ${'BookingCard_Call_Maintenance'}
  ${{ ...open, enableChatAction: false, enableEmailAction: null }} | ${true}    | ${'description_chat_email_priority'} | ${'BookingCard_Chat_Maintenance'}
  ${undefined}                                                     | ${false}   | ${'description_call_chat_email'}     | ${'BookingCard_Call_Chat_Maintenance'}
`(
  'the texts for $flags are $description and $footer',
  ({ flags, isPriority, description, footer }) => {
    expect(generateKeyCopy('description', flags, isPriority)).toBe(description);
    expect(generateCardFooterKey(flags)).toBe(footer);
  },
);

test('numbers are sorted by where they are meant for', () => {
  // The names follow the order of the keywords below. 'phone_id_en' holds both 'id' and 'en',
  // which puts it in two lists at once.
  const [indonesian, both, english, singaporean, unknown] = [
    'phone_number_ID',
    'phone_id_en',
    'phone_number_en_sg',
    'phone_number_vn_sg',
    undefined,
  ].map((keyword, index) => ({ keyword, phoneNumber: `${index}` }));
  const numbers = [singaporean, english, indonesian, both, unknown];

  // 'Id' matches in any letter case. English numbers lead the second list, and the rest follow in
  // input order. Languages come from the third keyword part in order of first appearance; a number
  // without one forms its own group, labelled English.
  expect(separatePhoneNumberByCountry(numbers, 'Id')).toEqual([
    [indonesian, both],
    [english, both, singaporean, unknown],
    ['vn', 'en', 'id', undefined],
    [
      { label: 'Vietnam', language: 'vn', phoneNumberList: [singaporean] },
      { label: 'English', language: 'en', phoneNumberList: [english, both] },
      { label: 'Indonesia', language: 'id', phoneNumberList: [indonesian] },
      { label: 'English', language: undefined, phoneNumberList: [unknown] },
    ],
  ]);
  // For an English user the separate English list stays empty, so 'phone_id_en' is local and isn't
  // repeated among the international numbers.
  const [local, international] = separatePhoneNumberByCountry(numbers, 'en');
  expect(local).toEqual([english, both]);
  expect(international).toEqual([singaporean, indonesian, unknown]);
});

test('texts of the backend are read in any letter case', () => {
  expect(['TRUE', 'yes', undefined].map(toBoolean)).toEqual([true, false, false]);
  const metadata = [{ status: 'Offline' }, { status: '' }, {}, undefined];
  expect(metadata.map(isStatusOffline)).toEqual([true, false, false, false]);
  // 'a_b' has no third part and therefore no language.
  expect(['a_b_TH', 'a_b', undefined].map(getLangFromKeyword)).toEqual([
    'th',
    undefined,
    undefined,
  ]);
});
