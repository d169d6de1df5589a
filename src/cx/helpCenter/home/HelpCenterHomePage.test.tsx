import { answerFromSamples } from '@host/testing/answerFromSamples';
import { answerRequests } from '@host/testing/backend';
import { callsTo, host, setPlatform } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { delayAnswers } from '@host/testing/standInRequests';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { cxScreenMap } from '@/cx/root/cxScreenMap';
import {
  ROUTE_HELPCENTER_ARTICLE_DETAIL,
  ROUTE_HELPCENTER_PRODUCT,
  ROUTE_HELPCENTER_SEARCH,
} from '@/cx/shared/cxConstants';
import type { CompatNavigation } from '@/shared/navigation/types';
import { queryClient } from '@/shared/queries/queryClient';

/** The parameters that each page was opened with. */
const opened: unknown[] = [];
const OtherPage = ({ navigation }: { navigation: CompatNavigation }) => {
  opened.push(navigation.state.params);
  return <View />;
};
Object.assign(cxScreenMap, {
  [ROUTE_HELPCENTER_ARTICLE_DETAIL]: OtherPage,
  [ROUTE_HELPCENTER_PRODUCT]: OtherPage,
  [ROUTE_HELPCENTER_SEARCH]: OtherPage,
});

const article = (title: string) => ({ title, slug: `flight+a+b+c+${title.toLowerCase()}` });
const booking = {
  bookingType: 'FLIGHT',
  bookingTitle: 'One two three four five six seven eight nine ten eleven twelve',
  bookingId: '1180420351',
  transactionStateLabel: 'Purchase successful',
  transactionState: 'TRANSACTION_SUCCESS',
};
/** Each request reads its own field. */
const answers = {
  articles: [{ title: 'Without a place' }, article('Popular')],
  categories: Array.from({ length: 13 }, (_, index) => ({
    slug: `product-${index + 1}`,
    title: `Product ${index + 1}`,
  })),
  result: { FLIGHT: { productSlug: 'flight', icon: 'https://pictures.example/flight.png' } },
  bookings: [
    booking,
    { ...booking, bookingType: 'HOTEL', bookingId: '1180433907', bookingTitle: 'Ubud' },
  ],
  results: [article('Related'), { title: 'Without a place' }, article('Second')],
};

let sent: ReturnType<typeof answerRequests>;
const countRequests = (path: string) => sent.filter(({ url }) => url?.endsWith(path)).length;
const settle = () => settleQueries(queryClient);

async function openHomePage(data: object | null = answers, status = 200) {
  sent = answerRequests({ status, data });
  render(<CxRoot rootTag={1} deepLink="quorvanta://help?source=home%20page" />);
  await screen.findByText('Help Center');
  await settle();
}

/** The events since the last time. */
async function readEvents() {
  await act(async () => {});
  return host.events.splice(0).flatMap((event) => {
    if (event.kind === 'segment') return [event.properties];
    return event.kind === 'event' && event.name === 'cx.helpcenterActivity'
      ? [event.properties]
      : [];
  });
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  queryClient.clear();
  opened.length = 0;
});

test('a customer finds answers on the last booking', async () => {
  await openHomePage();
  expect(screen.queryByText('Without a place')).toBeNull();
  screen.getByText('One two three four five six seven eight nine ten …');
  screen.getByText('Booking ID 1180420351');
  screen.getByText('Have a question in mind?');
  screen.getByText('Related');
  screen.getByText('Other problems');
  expect(countRequests('/getProductData')).toBe(1);
  expect(await readEvents()).toMatchObject([
    { eventAction: 'Load Page' },
    {
      eventSource: 'Load Page',
      entryPoint: 'home page',
      profileId: '48210377',
      relatedArticleSeen: JSON.stringify([article('Popular')]),
    },
  ]);
});

test.each`
  who                                | settings               | data                            | bookingRequests
  ${'nobody'}                        | ${{ loggedIn: false }} | ${answers}                      | ${0}
  ${'a customer who booked nothing'} | ${{}}                  | ${{ ...answers, bookings: [] }} | ${1}
`('$who finds popular topics', async ({ settings, data, bookingRequests }) => {
  setPlatform('ios', settings);
  await openHomePage(data);
  screen.getByText('Popular topics');
  screen.getByText('Popular');
  expect(screen.queryByText('Other problems')).toBeNull();
  expect(countRequests('/getCustomerBookingData')).toBe(bookingRequests);
  expect(await readEvents()).toEqual([]);
});

test('popular topics stand in where a booking has no articles of its own', async () => {
  await openHomePage({ ...answers, results: [] });
  screen.getByText('Have a question in mind?');
  screen.getByText('Popular');
  screen.getByText('Other problems');
});

test('the page opened again at once shows the bookings and their articles too', async () => {
  // On a busy machine the answers would no longer be fresh.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await openHomePage();
  screen.unmount();
  await openHomePage();
  expect(countRequests('/getCustomerBookingData')).toBe(0);
  screen.getByText('Booking ID 1180420351');
  screen.getByText('Related');
});

test('a booking without a title or an id hides neither the others nor itself', async () => {
  const { bookingTitle: _title, bookingId: _id, ...bare } = booking;
  await openHomePage({ ...answers, bookings: [{ ...bare, bookingTitle: null }, booking] });
  expect(screen.getAllByText('Purchase successful')).toHaveLength(2);
  expect(screen.queryByText(/undefined|null/)).toBeNull();
});

test('a press on a booking folds its articles, and another unfolds them', async () => {
  await openHomePage();
  await readEvents();
  const press = () => fireEvent.press(screen.getByText('Booking ID 1180420351'));
  press();
  expect(screen.queryByText('Related')).toBeNull();
  expect(await readEvents()).toMatchObject([
    { relatedArticleDisplayState: 'Closed', productType: 'flight' },
  ]);
  press();
  screen.getByText('Related');
  expect(await readEvents()).toMatchObject([{ relatedArticleDisplayState: 'Open' }]);
});

test('a swipe to another booking asks for its articles', async () => {
  await openHomePage();
  await readEvents();
  const list = screen.getByText('Booking ID 1180420351');
  const size = { width: 750, height: 200 };
  const scroll = { contentOffset: { x: 734, y: 0 }, layoutMeasurement: size, contentSize: size };
  fireEvent(list, 'scrollBeginDrag', { nativeEvent: {} });
  fireEvent.scroll(list, { nativeEvent: scroll });
  await settle();

  expect(sent.at(-1)?.body).toMatchObject({
    data: { productType: 'HOTEL', transactionStatus: 'TRANSACTION_SUCCESS', appCode: '' },
  });
  expect(
    (await readEvents()).map(({ eventSource, eventAction }) => eventSource ?? eventAction),
  ).toEqual(['Load Page', 'Load Page', 'Swipe Product']);
  fireEvent.press(screen.getByText('Second'));
  expect(await readEvents()).toMatchObject([
    { eventAction: 'Click Related Article', bookingId: '1180433907' },
    { eventSource: 'Click Related Article', articleRank: 2 },
  ]);
});

const link = 'quorvanta://help/flight/a/b/c/second';
test.each`
  control        | params                                                                                                       | eventAction                | activity
  ${'Second'}    | ${{ product: 'flight', anchor: 'a', category: 'b', subCategory: 'c', article: 'second', deepLinkURL: link }} | ${'Click Related Article'} | ${{ deepLinkURL: link, articleRank: 2, productType: 'flight' }}
  ${'Product 1'} | ${{ product: 'product-1' }}                                                                                  | ${'Click Product'}         | ${{ deepLinkURL: 'quorvanta://help/product-1' }}
`('$control opens its page', async ({ control, params, eventAction, activity }) => {
  await openHomePage();
  await readEvents();
  fireEvent.press(screen.getByText(control));
  expect(await readEvents()).toMatchObject([{ eventAction }, activity]);
  expect(opened[0]).toEqual(params);
});

test('every product is in the popup, which closes behind the one that is chosen', async () => {
  await openHomePage();
  await readEvents();
  expect(screen.queryByText('Product 13')).toBeNull();
  fireEvent.press(screen.getByText('All Products'));
  fireEvent.press(screen.getByText('Product 13'));
  expect(await readEvents()).toMatchObject([{ eventAction: 'click_product' }, {}]);
  expect(opened[0]).toEqual({ product: 'product-13' });
  expect(screen.queryByText('Product 13')).toBeNull();
});

test('contact us is opened by the app', async () => {
  await openHomePage();
  fireEvent.press(screen.getByText('Contact Us'));
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([
    ['quorvanta://contactus?source=HC_LANDING_PAGE'],
  ]);
});

test.each`
  loggedIn | status | data    | tries
  ${true}  | ${500} | ${{}}   | ${2}
  ${false} | ${400} | ${{}}   | ${1}
  ${false} | ${200} | ${null} | ${1}
`(
  'logged in: $loggedIn, a backend that answers $data with $status can be asked again',
  async ({ loggedIn, status, data, tries }) => {
    setPlatform('ios', { loggedIn });
    await openHomePage(data, status);
    expect(countRequests('/getProductData')).toBe(tries);
    expect((await readEvents()).map(({ eventSource }) => eventSource)).toEqual(
      loggedIn ? ['Timeout Last Transaction'] : [],
    );
    answerRequests({ status: 200, data: answers });
    fireEvent.press(screen.getByText('Try Again'), { nativeEvent: {} });
    await settle();
    screen.getByText(loggedIn ? 'Related' : 'Popular');
    screen.getByText('Product 1');
  },
);

test('late articles have a room of their own, but leave no hole when they fail', async () => {
  jest.useFakeTimers();
  setPlatform('ios', { loggedIn: false });
  answerFromSamples('', { '/getHighlightedArticles': 400 });
  let fail = () => {};
  const failure = new Promise<void>((resolve) => {
    fail = resolve;
  });
  delayAnswers(({ url }) => (url.endsWith('/getHighlightedArticles') ? failure : undefined));
  render(<CxRoot rootTag={1} deepLink="quorvanta://help" />);
  const pass = () => act(() => jest.advanceTimersByTimeAsync(4000));
  await pass();
  screen.getByText('Topics by Product');
  expect(screen.UNSAFE_queryAllByProps({ isLate: true })).toHaveLength(1);
  fail();
  await pass();
  expect(screen.UNSAFE_queryAllByProps({ isLate: true })).toEqual([]);
});

test('bookings that can’t be asked for anew stay as they were at the last visit', async () => {
  const exceptions: Record<string, number> = {};
  answerFromSamples('', exceptions);
  const visit = render(<CxRoot rootTag={1} deepLink="quorvanta://help" />);
  await screen.findByText('Topics by Product');
  visit.unmount();
  await queryClient.invalidateQueries({ refetchType: 'none' });
  exceptions['/getCustomerBookingData'] = 400;
  render(<CxRoot rootTag={2} deepLink="quorvanta://help" />);
  await screen.findByText('Topics by Product');
  screen.getByText('Booking ID 1180420351');
});
