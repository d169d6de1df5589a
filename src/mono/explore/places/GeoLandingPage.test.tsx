/*
 * Runs the pages of a landmark, a country and a region from deep link to reported events, with
 * sampled answers in place of the network. The tests open a place through `UserRoot`, press what
 * they find, and compare the opened links, the requests and the events recorded by the host. The
 * clock is faked, so time passes only when a helper advances it. Regions also have to be given a
 * layout before their lists can be pressed.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UserRoot } from '@/user/explore/root/UserRoot';

// Replaces the native map with a plain host element, and its markers with nothing.
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: 'MapView',
  Marker: () => null,
}));

// Months count from 0, so this is 9 January 2027, 01:30 local time. The first test depends on it
// twice: opening hours of 17:00 - 02:00 still count as open, and the hotel link runs from
// 09-01-2027 to 10-01-2027.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 9, 1, 30) }));
afterEach(() => jest.useRealTimers());

/** Until what was opened covers the page. */
const wait = () => act(() => jest.advanceTimersByTimeAsync(1100));

const open = (place: string) =>
  render(<UserRoot rootTag={1} deepLink={`quorvanta://explore/geo/${place}`} />);

/**
 * Both presses come before any waiting, as from an impatient finger. The expectations of a single
 * link, login or request therefore also prove that the second press did nothing. Where a text
 * occurs more than once, the first is pressed.
 */
async function pressTwice(text: string) {
  const [target] = await screen.findAllByText(text);
  fireEvent.press(target);
  fireEvent.press(target);
  await wait();
}

/** Gives the page its size, without which it draws no lists. */
async function layOut() {
  const layout = { width: 390, height: 800 };
  // A string type marks a host element, so a component that merely passes `onLayout` on doesn't
  // get the event a second time.
  for (const view of screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && props.onLayout,
  )) {
    fireEvent(view, 'layout', { nativeEvent: { layout } });
  }
  await wait();
}

const openedLinks = () => callsTo('QVNDeeplink', 'openURL').map(([link]) => link);
/**
 * Keeps the properties of the place page's Segment events, in the order they were sent, and drops
 * other kinds and tables.
 */
const getEvents = () =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && event.table === 'userExploreGeoLandingPage'
      ? [event.properties]
      : [],
  );

test('a market that is open past midnight leads to what can be booked there', async () => {
  const sent = answerFromSamples();
  host.settings.loggedIn = false;
  open('landmark/71?utm_source=mail');
  await screen.findByText('Open Now');
  screen.getByText(/17:00 - 02:00/);

  await pressTwice('Book a Room');
  await pressTwice('foodie');
  await pressTwice('Add to For You Tab');
  const room =
    'quorvanta://hotel/search/region/Bali/10030/09-01-2027/10-01-2027?funnelSource=GEO_LANDING_PAGE';
  expect(openedLinks()).toEqual([room, 'quorvanta://explore/tags?topic=food']);
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toHaveLength(1);
  // An array has to match in length too, so the press that led to the login must not have reported
  // an event.
  expect(getEvents()).toMatchObject([
    { eventAction: 'GEO_LP_VISIT', utmSource: 'mail' },
    { eventAction: 'GEO_LP_CLICK_PRODUCT_CTA ', attribute: JSON.stringify({ url: room }) },
    { eventAction: 'GEO_LP_CLICK_HASHTAG', attribute: '{"hashtag":"foodie"}' },
  ]);

  // Empties the same array the fake answers write to, so that `sent[0]` below is the first request
  // after the login: the header is asked for again for the traveller who is now known.
  sent.length = 0;
  await act(() => host.modules.QVNAuthorization.relogin());
  await wait();
  expect(sent[0].path).toBe('/v2/explore/discovery/detail/header-info');
  await pressTwice('Add to For You Tab');
  await screen.findByText('Added to For You Tab');
});

test('a country that comes at the second try shows its flights, and is one visit', async () => {
  // This object is changed later in the test: clearing the entry before the press on Retry lets
  // the second request succeed.
  const exceptions: Record<string, number | undefined> = { 'header-info': 400 };
  const sent = answerFromSamples('', exceptions);
  open('country/392');
  await screen.findByText('Retry');
  exceptions['header-info'] = undefined;
  await pressTwice('Retry');
  // Checked after the retry, to show that a second request doesn't count as a second visit.
  expect(getEvents().map(({ eventAction }) => eventAction)).toEqual(['GEO_LP_VISIT']);

  await screen.findByText('Jakarta → Sapporo');
  expect(sent.filter(({ path }) => path.endsWith('opensearch/result'))).toMatchObject([
    { body: { originCode: 'CGK', destinationCodeList: ['TYO', 'OSA', 'SPK'], duration: 0 } },
  ]);
  await pressTwice('Add to For You Tab');
  await screen.findByText('Added to For You Tab');
  // Two presses, one request.
  expect(sent.filter(({ path }) => path.endsWith('interest/add'))).toHaveLength(1);
});

test('the topics of a region are the first tab, and a press on one ends the visit', async () => {
  answerFromSamples();
  open('region/10030');
  await screen.findByText('Discover');
  await layOut();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Top');
  // The search takes in the views mounted at that moment, so a second pass reaches those that
  // appeared after the first.
  await layOut();
  await pressTwice('Discover');
  await pressTwice('See all');
  expect(openedLinks()).toEqual([
    'quorvanta://explore/tags?topic=beaches&funnelSource=HashtagDiscoveryPage',
  ]);
  // The first event and the third are skipped; from the fourth on come those sent on leaving.
  const [, tabClick, , ...leaving] = getEvents();
  expect(tabClick).toMatchObject({ tab: 'Discover', activeTab: 'Top' });
  expect(leaving).toMatchObject([
    { eventAction: 'GEO_LP_END_SESSION', sessionEndReason: 'CLICK_SECTION' },
    { eventAction: 'GEO_LP_DISCOVERYPAGE_SECTION_CLICKED ' },
  ]);
  // The content travels as a JSON string, so it is parsed before it is compared.
  expect(JSON.parse(String(leaving[1].content))).toMatchObject({ title: '#beaches', index: 0 });
});
