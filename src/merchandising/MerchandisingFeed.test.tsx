/*
 * Renders the feed against sample answers or given sections and checks what it tells the outside:
 * tracking events, opened links and the caller's callbacks. Each test renders through `show` and
 * reads the recorded events back through `feedEvents`. The visibility test also needs fake timers
 * and a made-up layout.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { BookmarkReducer } from '@/saved-items/BookmarkReducer';
import { BOOKMARK_REDUCER } from '@/saved-items/bookmarkConstants';
import { createAppStore } from '@/shared/store/createAppStore';
import { MerchandisingFeed, type MerchandisingFeedProps } from './MerchandisingFeed';

/**
 * The given props are spread last, so a test can override the storefront and the page name. The
 * bookmark reducer is registered because the feed may draw bookmark buttons.
 */
const show = (props: MerchandisingFeedProps = {}) =>
  renderScreen(() => <MerchandisingFeed storefront="PROMOTION" pageName="year-end" {...props} />, {
    store: createAppStore({ reducers: { [BOOKMARK_REDUCER]: BookmarkReducer } }),
  });

/**
 * Keeps the properties of those events that name sections, and drops whatever else the host has
 * recorded.
 */
const feedEvents = () =>
  host.events.flatMap((event) =>
    'properties' in event && event.properties.sections ? [event.properties] : [],
  );

test('a press is reported once, and then opens the link', async () => {
  answerFromSamples();
  const hear = jest.fn();
  show({ pageId: 'p1', customMerchandisingTracking: hear });
  const article = await screen.findByRole('link', { name: /Sunrise at Mount Bromo/ });
  // Both presses fall into one `act`, so the second comes before the first has been fully dealt
  // with; one event and one opened link are expected all the same.
  await act(async () => {
    fireEvent.press(article);
    fireEvent.press(article);
  });
  const link = 'quorvanta://explore/article/bromo';
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([[link]]);
  const event = {
    eventAction: 'CLICK CONTENT',
    pageId: 'p1',
    pageName: 'year-end',
    storefront: 'PROMOTION',
    deeplinkUrl: link,
    requestId: expect.stringMatching(/^sale-/),
    sections: [
      expect.objectContaining({
        sectionId: 'stories',
        widget: 'ARTICLE_LIST',
        activeFilter: null,
        details: [expect.objectContaining({ productId: 'bromo', position: 1 })],
      }),
    ],
  };
  expect(feedEvents()).toMatchObject([event]);
  // The caller hears of the click once, with the same content as the tracked event.
  expect(hear.mock.calls).toMatchObject([[event]]);
});

// Each row names the sample customer, the callback to listen on and the arguments it must get. An
// empty page counts as loaded, not as an error.
test.each([
  ['no-offers', 'onResultLoaded', [[], true]],
  ['unknown-page', 'onMerchandisingError', []],
])('placeholders give way to %s', async (customer, callback, told) => {
  answerFromSamples(customer);
  const hear = jest.fn();
  show({ testIDs: { skeleton: 'placeholder' }, skeletonCount: 2, [callback]: hear });
  // Must come before the first await, while the page is still loading. The 2 comes from
  // `skeletonCount`; the default would be 6.
  expect(screen.getAllByTestId('placeholder')).toHaveLength(2);
  // An empty async `act` lets the pending answer and the updates it causes settle.
  await act(async () => {});
  expect(screen.queryByTestId('placeholder')).toBeNull();
  expect(hear.mock.calls).toEqual([told]);
});

describe('what was seen', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('is told in one event for each answer, and the end of the page, too', async () => {
    const inView = { left: 0, top: 10, width: 300, height: 100 };
    // Tests have no real layout, so each View is given the same rectangle, which counts as in
    // view.
    Object.assign(View.prototype, { getBoundingClientRect: () => inView });
    const list = (sectionId: string, requestId: string, ids: number[]) => ({
      sectionId,
      requestId,
      style: { type: 'ARTICLE_LIST' },
      items: ids.map((id) => ({ id, link: `quorvanta://${id}` })),
    });
    // Sections a and b come from the answer r1 and c from r2, so two events for seen content are
    // expected.
    const sections = [list('a', 'r1', [1, 2]), list('b', 'r1', [3]), list('c', 'r2', [4])];
    show({ data: { sections, endOfCollections: true } });
    await act(async () => jest.advanceTimersByTime(400));
    // The end of the feed comes first because it is sent at once, while seen content waits in a
    // queue.
    const [end, ...seen] = feedEvents();
    expect(end).toMatchObject({ eventAction: 'END OF FEED', sections: [{ sectionId: 'c' }] });
    // Gives the number of items reported for each section: [2, 1] stands for two in a and one in
    // b.
    const countDetails = (entries: unknown) =>
      (entries as { details: object[] }[]).map(({ details }) => details.length);
    expect(
      seen.map((event) => [event.requestId, 'deeplinkUrl' in event, countDetails(event.sections)]),
    ).toEqual([
      ['r1', false, [2, 1]],
      ['r2', false, [1]],
    ]);
  });
});
