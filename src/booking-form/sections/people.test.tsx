/*
 * Plays through the people part of a booking form: the contact, the travelers and the card of the
 * signed-in user. The two sections are rendered together on one response and a fresh store, so
 * that what is saved in one can show up in the other. A test changes the state by pressing texts
 * or by dispatching an action, then reads the screen, the store or the recorded calls to the host.
 * The user card needs neither response nor store and gets its user from a host module replaced
 * before rendering.
 */
import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import {
  setBookingAdultTraveler,
  setBookingChildTraveler,
  setBookingContact,
} from '@/shared/store/bookingActions';
import type { TravelerForm } from '@/shared/store/bookingEntries';
import { createAppStore } from '@/shared/store/createAppStore';
import { BaseBookingProvider } from '../BaseBookingProvider';
import type { BookingPageResponse } from '../bookingRecords';
import { BookingResponseContext, selectBookingData } from '../page/bookingContexts';
import { ContactSection } from './ContactSection';
import { LoggedInUserCard } from './LoggedInUserCard';
import { TravelerSection } from './TravelerSection';

// The clock has to be fake before anything renders, since `press` moves it forward by hand; real
// timers come back after each test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Gives the traveler cards one recognisable extra text. It takes effect only in a test that passes
 * it as `bookingProvider`.
 */
class TourProvider extends BaseBookingProvider {
  createTravelerDetailExtensionWidget() {
    return <Text>Knows the guide</Text>;
  }
}

/**
 * Dotted names such as 'name.first' are single flat keys inside `travelerForm`, not paths into
 * nested records.
 */
const person = (travelerForm: TravelerForm) => ({ travelerForm });
const field = (id: string, componentName = 'InputField') => ({ id, componentName, type: 'FIELD' });
/**
 * The root carries the id 'travelerForm', the same key under which `person` keeps its values, so
 * fields and pre-filled values meet.
 */
const form = (...children: ViewDescriptionNode[]) => [
  { id: 'travelerForm', componentName: 'SimpleForm', type: 'FORM', children },
];

const ayu = person({ 'name.first': 'Ayu', 'name.last': 'Lestari' });

/**
 * `params` become the params of the screen; without them no booking provider is handed over.
 */
async function open(response: BookingPageResponse, params = {}) {
  const store = createAppStore();
  renderScreen(
    () => (
      <BookingResponseContext value={{ bookingResponse: response }}>
        <ContactSection />
        <TravelerSection />
      </BookingResponseContext>
    ),
    { store, params },
  );
  // Lets the promises started by mounting settle, so that a test doesn't begin on a half-loaded
  // form.
  await act(async () => {});
  // `getData` reads the store anew at each call, so it can be used before and after a change.
  return { store, getData: () => selectBookingData(store.getState()) };
}

/**
 * Presses the last match, because a button in something just opened may bear a text that also
 * stands further up on the screen. A text that is missing makes `getAllByText` throw, which fails
 * the test at that press.
 */
const press = async (text: string) => {
  await act(async () => fireEvent.press(screen.getAllByText(text).at(-1) as never));
  // What opens reacts once it stands still.
  await act(async () => jest.advanceTimersByTime(1000));
};

// Follows one person through three adult places. Bima takes place 0, so Ayu has to land in place
// 1, and leaving must empty that place without moving anybody.
test('a contact who was known in part is saved, joins as the first free adult, and leaves again', async () => {
  const names = [field('name.first'), field('name.last')];
  const { store, getData } = await open({
    contactDisplay: {
      namePreference: 'tours',
      form: form(...names, field('emailAddress'), field('nationality', 'HiddenField')),
      preFillSpec: {
        partialPreFill: true,
        preFillData: person({ ...ayu.travelerForm, emailAddress: 'ayu@example.com' }),
      },
    },
    travelerDetails: {
      travelerFormSpec: { adultCount: '3', adultForm: form(...names, field('birthLocation')) },
      travelerDisplaySpec: { adultTravelerDisplayData: [{}, {}, {}] },
    },
    travelerPickerAutoFill: {
      'name.first': {
        type: 'AUT',
        list: [{ value: 'Ayu', autoFill: { birthLocation: { type: 'VAL', value: 'Bandung' } } }],
      },
    },
  });
  // Bima has a title and a full name but no first or last name, which also shows how such a name
  // is put together on the card.
  const bima = person({ title: 'MR', 'name.full': 'Bima Pratama' });
  act(() => void store.dispatch(setBookingAdultTraveler(0, bima)));
  screen.getByText('Mr. Bima Pratama');

  await press('Fill In Contact Details');
  await press('Save');
  // The host gets the very contact that the store holds, together with the name preference of the
  // response.
  expect(callsTo('QVNStdBookingModule', 'saveBookingContact')).toEqual([
    [getData().bookingContact, 'tours'],
  ]);
  screen.getByText('ayu@example.com');

  await press('Add as traveler');
  await press('Save');
  // The form for adults asks for no e-mail address, so that one stays behind. The birth location
  // comes from the suggestion whose value is 'Ayu', though nobody typed it.
  expect(getData().bookingTraveler.adultFormData).toEqual([
    bima,
    person({ ...ayu.travelerForm, birthLocation: 'Bandung' }),
  ]);

  await press('Remove as traveler');
  // The emptied place stays in the list as undefined: its length is still 2, and `toEqual` would
  // fail on a list of 1.
  expect(getData().bookingTraveler.adultFormData).toEqual([bima, undefined]);
  act(() => void store.dispatch(setBookingAdultTraveler(1, bima)));
  act(() => void store.dispatch(setBookingAdultTraveler(2, bima)));
  // With places 0, 1 and 2 all taken there is no free adult left, so the contact is no longer
  // offered as one.
  expect(screen.queryByText('Add as traveler')).toBeNull();
});

/**
 * One date serves as expiry and as birth date, since only the labels are compared.
 */
const day = { day: 5, month: 3, year: 2031 };
const passport = { 'travelerID.type': 'PASSPORT', 'travelerID.countryOfIssuance': 'ID' };
const card = { 'travelerID.type': 'KTP', 'travelerID.expirationDate': day };

// Each row pairs the stored details with the labels expected, in the order of the screen. A KTP
// shows its number but not its expiry date, a type without a label of its own falls back to
// 'Document Number', and a number without a type isn't shown. Nationality precedes the address
// even when stored after it.
test.each<[TravelerForm, string[]]>([
  [{ ...passport, 'travelerID.expirationDate': day }, ['Country of issue', 'Expiry Date']],
  [{ ...card, 'travelerID.number': '31' }, ['ID Card Number']],
  [{ 'travelerID.type': 'VISA', 'travelerID.number': 'V1' }, ['Document Number']],
  [{ 'travelerID.number': 'V1', birthDate: day }, ['Date of Birth']],
  [{ addressLines: ['Jl. Dago 5', 'Bandung'], nationality: 'ID' }, ['Nationality', 'Address']],
  [{}, []],
])('of a child with %j the card tells %j', async (details, labels) => {
  const { store } = await open(
    {
      travelerDetails: {
        travelerFormSpec: { adultCount: 0, childCount: 1 },
        travelerDisplaySpec: { childTravelerDisplayData: [{ required: true }] },
      },
    },
    { bookingProvider: new TourProvider() },
  );
  screen.getByText('Child 1');
  // The extension belongs to a traveler who is filled in; an empty place shows only its heading.
  expect(screen.queryByText('Knows the guide')).toBeNull();
  act(() => void store.dispatch(setBookingChildTraveler(0, person(details))));
  // Matches every label that any row expects, so a label too many fails a row just as a missing
  // one does.
  const shown = /^(Country of issue|Expiry|ID Card|Document|Date of|Nationality|Address)/;
  expect(screen.queryAllByText(shown).map(({ props }) => props.children)).toEqual(labels);
  screen.getByText('Knows the guide');
});

// With no adults and no other counts, even a known contact must not be offered as a traveler. The
// pattern ignores case and so covers headings and buttons alike.
test('nobody travels, and nobody is asked for', async () => {
  const { store } = await open({ travelerDetails: { travelerFormSpec: { adultCount: 0 } } });
  act(() => void store.dispatch(setBookingContact(ayu)));
  screen.getByText('Ayu Lestari');
  expect(screen.queryByText(/travel/i)).toBeNull();
});

// Initials come from at most two words and give way to a picture. The subtitle names the login
// method for GOOGLE, the username for PHONE and EMAIL, and is left out for LINE and for an empty
// method.
test.each`
  user                                                                     | initials     | title                         | subtitle
  ${{ name: "sean o'neil", loginMethod: 'GOOGLE' }}                        | ${'SO'}      | ${"Logged in as sean o'neil"} | ${'via Google'}
  ${{ name: 'ayu', loginMethod: 'PHONE', username: '+62812' }}             | ${'A'}       | ${'Logged in as ayu'}         | ${'via +62812'}
  ${{ name: 'สมชาย', loginMethod: 'LINE', username: 'somchai' }}           | ${undefined} | ${'Logged in as สมชาย'}       | ${undefined}
  ${{ name: '', loginMethod: 'EMAIL', username: 'ayu@example.com' }}       | ${undefined} | ${'You are logged in'}        | ${'via ayu@example.com'}
  ${{ name: 'ayu', imageUrl: 'https://a.example/1.png', loginMethod: '' }} | ${undefined} | ${'Logged in as ayu'}         | ${undefined}
`('$user reads "$title"', async ({ user, initials, title, subtitle }) => {
  // Must be replaced before rendering, as the card asks for its user by itself; the answer is a
  // promise, hence the `findByText` below.
  host.modules.QVNUserProvider.getUserSignIn = async () => user;
  renderScreen(LoggedInUserCard);
  await screen.findByText(title);
  // Looks for one or two Latin capitals standing alone. When there is no such text the optional
  // chain gives undefined, which is what the rows without initials expect.
  expect(screen.queryByText(/^[A-Z]{1,2}$/)?.props.children).toBe(initials);
  expect(screen.queryByText(/^via /)?.props.children).toBe(subtitle);
});
