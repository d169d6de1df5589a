/*
 * Opens the page by deep link within the whole vacation root, with samples as answers, and checks
 * what is shown, which events are recorded and which links are opened. open starts a page, pass
 * moves the fake clock, and takeEvents empties the recorded events, so that each call tells what
 * came since the one before. The query cache is cleared before each test.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';

// An answer kept from one test could spare the next its request, and with it the exceptions that
// it sets.
beforeEach(() => vacationQueryClient.clear());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const BALI = 'bali/100';

/**
 * The exceptions come back as the very object that was handed to answerFromSamples, so a test can
 * change them while the page is open. In sent the requests can be looked up by their order.
 */
const open = (place: string, exceptions: Record<string, number | object | undefined> = {}) => {
  const sent = answerFromSamples('', exceptions);
  render(<VacationRoot rootTag={1} deepLink={`quorvanta://destination/geo/details/${place}`} />);
  return { exceptions, sent };
};

/** The names of the events since the last call, with what tells them apart. */
const takeEvents = () =>
  host.events
    .splice(0)
    .flatMap((event) => (event.kind === 'event' && event.name === 'vacation' ? event : []))
    .map(({ properties: { eventName, eventLabel, entryPoint } }) =>
      [eventName, eventLabel, entryPoint].filter((part) => part !== undefined).join(' | '),
    );

/**
 * The async form lets promises settle between timers, and act lets React apply what they bring.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a label leads to its products, and a product out of the page', async () => {
  const { sent } = open(BALI);
  fireEvent.press(await screen.findByText('Nature'));
  expect(sent[0].body).toEqual({ currency: 'IDR', geoLocationId: '100' });
  await screen.findByText('is famous for its...');
  await pass(2000);
  expect(takeEvents()).toEqual(['CLICK CHARACTER LABEL | Nature - 7.5 - 3 | landing page']);

  fireEvent.press(screen.getByText('Mount Batur before sunrise'));
  // The events were emptied just before the press, so the first one is that of the product. Its
  // contentPosition counts from 0, unlike the 3 of the label above.
  const [event] = host.events;
  expect(event).toMatchObject({
    properties: {
      eventName: 'CLICK CONTENT',
      geoId: '100',
      section:
        '{"content":{"contentName":"Mount Batur before sunrise","contentPosition":0,"link":"quorvanta://experience/detail/4301"}}',
    },
  });
  // A link is not opened at once: after 590 ms there is none yet, after 610 ms there is.
  await pass(590);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([]);
  await pass(20);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://experience/detail/4301']]);
});

test('of the labels that are swiped by only the one that is looked at counts as seen', async () => {
  open(BALI);
  fireEvent.press(await screen.findByText('Beaches'));
  // The list of labels is told from others by being horizontal and by holding characters.
  const list = screen
    .UNSAFE_getAllByType(FlatList)
    .find(({ props }) => props.horizontal && props.data[0].character);
  const { length: cardWidth } = list?.props.getItemLayout(null, 0) ?? {};
  const scrollTo = (cards: number) =>
    list?.props.onScroll({
      nativeEvent: {
        contentOffset: { x: cards * cardWidth },
        layoutMeasurement: { width: cardWidth / 0.8 },
      },
    });
  // Drops the events of opening and pressing, so that just those of swiping are left to compare.
  takeEvents();
  // Each position follows the last after 300 ms, too soon for a card to count as seen. After the
  // final one 300 + 690 = 990 ms pass without an event, and 20 more bring a single one, for the
  // card at index 2.
  for (const cards of [0, 0.5, 1, 1.5, 2]) {
    scrollTo(cards);
    await pass(300);
  }
  await pass(690);
  expect(takeEvents()).toEqual([]);
  await pass(20);
  expect(takeEvents()).toEqual(['VIEW CHARACTER LABEL | Nature - 7.5 | modal']);
});

test('a photo opens the gallery at itself, the button at its beginning', async () => {
  open(BALI);
  fireEvent.press(await screen.findByText('Offerings at the gate'));
  await screen.findByText('3/24');
  // The section asks for the gallery with hideCta, so this button must not be there.
  expect(screen.queryByText('Search Accommodations')).toBeNull();
  fireEvent.press(screen.getByText('Close'));
  fireEvent.press(await screen.findByText('SEE MORE PHOTOS'));
  await screen.findByText('1/24');
  expect(takeEvents()).toEqual([
    'CLICK IMAGE GALLERY | 3 | landing page',
    'VIEW IMAGE GALLERY | 3',
    'SEE ALL GALLERY',
    'VIEW IMAGE GALLERY | 1',
  ]);
});

test('a place of which little is known has its climate, and does without it', async () => {
  // Both requests fail at first, but only that of the page leads to a retry button; the climate is
  // just left out.
  const { exceptions } = open('singapore/140', { landingDetailPageV4: 400, 'climate/geo': 400 });
  const retry = await screen.findByText('Try Again');
  // Lifts the exception of the page alone. The climate goes on failing, so the title stays the one
  // header, even after the wait below.
  exceptions.landingDetailPageV4 = undefined;
  fireEvent.press(retry, { nativeEvent: {} });
  await screen.findByText('Singapore');
  await pass(5000);
  expect(screen.queryAllByRole('header')).toHaveLength(1);

  screen.unmount();
  open('singapore/140');
  fireEvent.press(await screen.findByText('Provided for you by Sky Almanac'));
  screen.getByText('OCT - DEC');
  // With the climate answered, its own title is the second header.
  expect(screen.queryAllByRole('header')).toHaveLength(2);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['https://www.sky-almanac.example']]);
  expect(takeEvents()).toContain('CLICK WEATHER PROVIDER LINK');
});
