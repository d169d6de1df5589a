/*
 * Drives the search page through VacationRoot with a search link and sample answers in place of
 * the backend, and checks what is shown, requested and tracked. The functions that open returns
 * look into the growing list of sent requests, so a call sees those made up to then. Timers are
 * faked, so time passes when a test or the testing library advances it.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';

// The client belongs to its module and outlives a rendered root; places cached by one test would
// keep the next from sending its request.
beforeEach(() => vacationQueryClient.clear());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Exceptions replace the answer for a path, by a status such as 404 or by a body. The object is
 * passed on as it is, so a test can alter it after rendering.
 */
const open = (query = '', customer = '', exceptions = {}) => {
  const sent = answerFromSamples(customer, exceptions);
  render(<VacationRoot rootTag={1} deepLink={`quorvanta://destination/search${query}`} />);
  const pathsOf = (end: string) => sent.filter(({ path }) => path.endsWith(end));
  return { getSearches: () => pathsOf('/autocomplete/geo').map(({ body }) => body), pathsOf };
};

const getBox = () => screen.findByPlaceholderText('Search cities or landmarks');

const getEvents = (name: string) =>
  host.events.flatMap((event) =>
    event.kind === 'event' && event.properties.eventName === name ? [event.properties] : [],
  );

test('quick letters send one search, the end of the list brings the next page', async () => {
  // A query of one blank counts as no text, so all places are listed first.
  const { getSearches, pathsOf } = open('?query=%20');
  await screen.findByText('Yogyakarta');
  for (const text of ['  b', 'ba', 'bal', 'bali', 'bali   ']) {
    fireEvent.changeText(await getBox(), text);
  }
  // The box keeps a single blank at the end, so that a next word can be typed, while the request
  // below has the text trimmed.
  expect((await getBox()).props.value).toBe('bali ');
  await screen.findByText('Bedugul, Bali');
  expect(getSearches()).toEqual([{ query: 'bali', page: 1, size: 10 }]);
  expect(getEvents('SEARCH DESTINATION')).toMatchObject([
    { searchKeyword: 'bali ', entryPoint: 'deeplink' },
  ]);

  // The end is reported twice in a row; page 2 must still be asked for once.
  fireEvent(screen.getByText('Bedugul, Bali'), 'endReached');
  fireEvent(screen.getByText('Bedugul, Bali'), 'endReached');
  await act(() => jest.runAllTimersAsync());
  expect(getSearches().map(({ page }) => page)).toEqual([1, 2]);

  fireEvent.changeText(await getBox(), '');
  await screen.findByText('Yogyakarta');
  // Emptying the box brings the list back without a second request for it.
  expect(pathsOf('/destinations')).toHaveLength(1);
});

test('what a former text has found is not shown', async () => {
  open();
  await screen.findByText('Yogyakarta');
  fireEvent.changeText(await getBox(), 'bali');
  act(() => jest.advanceTimersByTime(300));
  fireEvent.changeText(await getBox(), 'balikp');
  await act(() => jest.advanceTimersByTimeAsync(200));
  // This place is found for bali and does not fit balikp, so seeing it would mean that an old
  // answer stands under the new text.
  expect(screen.queryByText('Bedugul, Bali')).toBeNull();
  await screen.findByText('kpapan', { exact: false });
});

test('a found place opens, and its press is reported once', async () => {
  open('?query=bali');
  const place = await screen.findByText('Bedugul, Bali');
  fireEvent.press(place);
  fireEvent.press(place);
  // The arrays must agree in length, so a second report from the second press would fail here.
  expect(getEvents('CHOOSE DESTINATION')).toMatchObject([
    {
      searchKeyword: 'bali',
      eventLabel: '301 - Bedugul, Bali - AREA - Bali - quorvanta://destination/area/Bedugul/100',
    },
  ]);
});

/**
 * The first text inside a card is taken as the name of its place.
 */
const getRecommended = async () => {
  await screen.findByText('Our Recommendations');
  return screen
    .getAllByRole('link')
    .map((card) => within(card).getAllByText(/./)[0].props.children);
};

test('where nothing is found the same three places are offered each time', async () => {
  open('?query=Atlantis');
  await screen.findByText("'Atlantis'", { exact: false });
  const places = await getRecommended();
  // A set drops duplicates, so three means that no place is offered twice.
  expect(new Set(places).size).toBe(3);

  fireEvent.changeText(await getBox(), 'Atlantis 2');
  await screen.findByText("'Atlantis 2'", { exact: false });
  expect(await getRecommended()).toEqual(places);
  expect(getEvents('NO SEARCH RESULT').map(({ searchKeyword }) => searchKeyword)).toEqual([
    'Atlantis',
    'Atlantis 2',
  ]);

  fireEvent.press(screen.getAllByRole('link')[0]);
  const [{ geoName, section }] = getEvents('CLICK CONTENT');
  expect(geoName).toBe(places[0]);
  expect(JSON.parse(String(section))).toMatchObject({
    sectionPosition: 0,
    content: { contentPosition: 0, contentName: places[0], contentAttribute: { title: places[0] } },
  });
});

test.each`
  query            | path                       | place
  ${''}            | ${'vacation/destinations'} | ${'Jakarta'}
  ${'?query=bali'} | ${'autocomplete/geo'}      | ${'Balikpapan'}
`('what fails under "$path" can be tried again', async ({ query, path, place }) => {
  const exceptions: Record<string, number | undefined> = { [path]: 404 };
  open(query, '', exceptions);
  await screen.findByText('Destination: Nowhere');
  // The same object is consulted for the next request, so the retry gets the sample answer.
  exceptions[path] = undefined;
  fireEvent.press(screen.getByText('Try Again'));
  await screen.findByText(place);
});

test('more places can be asked for again, also where the list is too short to scroll', async () => {
  const exceptions: Record<string, number | undefined> = {};
  const { getSearches } = open('?query=bali', '', exceptions);
  const place = await screen.findByText('Bedugul, Bali');
  exceptions['autocomplete/geo'] = 404;
  fireEvent(place, 'endReached');
  const again = await screen.findByText('Try Again');
  exceptions['autocomplete/geo'] = undefined;
  fireEvent.press(again);
  await waitFor(() => expect(screen.queryByText('Try Again')).toBeNull());
  // The failed page 2 is asked for again, and page 1 is not.
  expect(getSearches().map(({ page }) => page)).toEqual([1, 2, 2]);
});

test('a found place that has lost its name is left out', async () => {
  const geos = [{ id: '1' }, { id: '2', name: 'Bali' }];
  open('?query=x', '', { 'autocomplete/geo': { query: 'x', page: 1, geos } });
  await screen.findByText('Bali');
  expect(screen.getAllByRole('link')).toHaveLength(1);
});

test('a world without a region is a failure too', async () => {
  open('', 'no-destinations');
  await screen.findByText('Destination: Nowhere');
});
