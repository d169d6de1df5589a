/*
 * Runs the search pages from the root of the explore area, with sample answers for the backend and
 * fake timers for the waiting. A test opens a deep link, then types and presses by accessible
 * name, and looks at the texts, the requests, the native calls or the stored history. The helpers
 * that open and press also let time pass, so what follows them sees a settled screen.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import phoneStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ownStorage } from '@/shared/store/ownStorage';
import { UserRoot } from '@/user/explore/root/UserRoot';

/**
 * Has to equal the key in `searchHistory`, as the tests fill and read the storage directly.
 */
const KEY = 'orvelSearchHistory';

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // The spies go first, so that a storage that was made to fail works again for the next test.
  // Real timers are back before the clearing is awaited.
  jest.restoreAllMocks();
  jest.useRealTimers();
  await phoneStorage.clear();
});

/**
 * 700 ms outlast the 500 ms of rest after typing, so one wait is enough for a request to go out.
 * The async variant also lets promises settle in between.
 */
const wait = (time = 700) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * The returned array keeps growing with later requests, so a test can look at it again after more
 * presses.
 */
async function open(path: string) {
  const sent = answerFromSamples();
  render(<UserRoot rootTag={1} deepLink={`quorvanta://explore${path}`} />);
  await wait();
  return sent;
}

async function press(name: string | RegExp) {
  // Several pages can be mounted at once and hold buttons of the same name; the last one is
  // pressed. `getAllByRole` throws when none matches, so the cast hides no missing button.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);
  await wait();
}

async function openSearch() {
  const sent = await open('/health');
  await press(/^Search for places/);
  return sent;
}

/**
 * Lets no time pass, unlike `press`, so several texts can follow each other within one rest.
 */
const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText(/^Search for places/, { exact: false }), text);

/**
 * The keywords in the order in which they were asked for; other requests are left out.
 */
const suggested = (sent: Awaited<ReturnType<typeof open>>) =>
  sent.flatMap(({ path, body }) => (path.endsWith('auto-suggest') ? [body.keyword] : []));

test('typing asks once it rests, and a search is remembered, newest first', async () => {
  // Twelve entries are more than an added search leaves: "bali" and the nine newest make ten.
  const stored = Array.from({ length: 12 }, (_, index) => `Search ${index}`);
  await ownStorage.setItem(KEY, JSON.stringify(stored));
  const sent = await openSearch();
  screen.getByText('RECENT SEARCHES (12) ');
  for (const text of ['b', 'ba', 'bal', 'bali']) type(text);
  await wait();
  expect(suggested(sent)).toEqual(['bali']);
  screen.getByText('Kintamani, Bali');

  fireEvent(screen.getByDisplayValue('bali'), 'submitEditing', { nativeEvent: { text: 'bali' } });
  await wait();
  screen.getByText('Results for "', { exact: false });
  expect(JSON.parse((await phoneStorage.getItem(KEY)) ?? '')).toEqual([
    'bali',
    ...stored.slice(0, 9),
  ]);

  fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]);
  await wait();
  // An emptied field counts as typed, so it sends a second request with an empty keyword.
  type('');
  await wait();
  expect(suggested(sent)).toEqual(['bali', '']);
  screen.getByText('RECENT SEARCHES (10) ');
  await press('Clear');
  screen.getByText('RECENT SEARCHES (0) ');
  // Clearing removes the key and doesn't store an empty list.
  expect(await phoneStorage.getItem(KEY)).toBeNull();
});

test('a storage that fails keeps nobody from searching', async () => {
  // Reading and writing both fail, so the search has to work with no history at all.
  jest.spyOn(phoneStorage, 'getItem').mockRejectedValue(new Error('Full'));
  jest.spyOn(phoneStorage, 'setItem').mockRejectedValue(new Error('Full'));
  await openSearch();
  type('snowboard');
  await press(/^Search for "/);
  screen.getByText('We found nothing for "snowboard"');
});

test('a place opens by its link, and is reported once however fast the taps', async () => {
  await open('/search?q=bali');
  // Nothing is awaited between the taps, so the second comes before the first has settled.
  for (let tap = 0; tap < 2; tap += 1) {
    fireEvent.press(screen.getByRole('button', { name: 'Destinations 2' }));
  }
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://explore/geo/region/10030']]);
  const pressed = host.events.flatMap((event) =>
    event.kind === 'event' && event.properties.eventItem === 'CLICK_DESTINATION'
      ? [event.properties.geoId]
      : [],
  );
  expect(pressed).toEqual(['10030']);
});

test('a search without a keyword closes at once', async () => {
  const sent = await open('/search');
  // The page is the first on its screen, so going back ends in the native `finish`. The empty list
  // of requests shows that no search was started.
  expect(callsTo('QVNScreenNavigation', 'finish')).toHaveLength(1);
  expect(sent).toEqual([]);
});
