import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { cxScreenMap } from '@/cx/root/cxScreenMap';
import {
  ROUTE_HELPCENTER_ARTICLE_DETAIL,
  ROUTE_HELPCENTER_CATEGORY,
  ROUTE_HELPCENTER_PRODUCT,
} from '@/cx/shared/cxConstants';
import type { CompatNavigation } from '@/shared/navigation/types';
import { queryClient } from '@/shared/queries/queryClient';

/** The page that a press opened. */
let opened: CompatNavigation;
const OtherPage = ({ navigation }: { navigation: CompatNavigation }) => {
  opened = navigation;
  return <View />;
};
Object.assign(cxScreenMap, {
  [ROUTE_HELPCENTER_ARTICLE_DETAIL]: OtherPage,
  [ROUTE_HELPCENTER_CATEGORY]: OtherPage,
});

const question = (number: number) => ({ title: `Question ${number}`, slug: `flight+q+${number}` });
const questions = (count: number) => Array.from({ length: count }, (_, index) => question(index));
const faq = (count: number) => ({ '/getFaqArticle': { articles: questions(count) } });

async function openProduct(path = 'flight', exceptions: object = {}) {
  answerFromSamples('', { ...exceptions });
  render(<CxRoot rootTag={1} deepLink={`quorvanta://help/${path}`} />);
  await screen.findByPlaceholderText('Tap to search');
}

async function readEvents() {
  await act(async () => {});
  return host.events
    .splice(0)
    .flatMap((event) =>
      event.kind === 'event' && event.name === 'cx.helpcenterActivity' ? [event.properties] : [],
    );
}

afterEach(() => {
  jest.restoreAllMocks();
  queryClient.clear();
});

const link = 'quorvanta://help/flight/general/change';
const change = { product: 'flight', anchor: 'general', category: 'change' };
test.each`
  control                                     | params                                                                                                                                                                 | eventSource                             | deepLinkURL
  ${'How do I change the date of my flight?'} | ${{ ...change, subCategory: 'reschedule', article: 'how-do-i-change-the-date-of-my-flight', deepLinkURL: `${link}/reschedule/how-do-i-change-the-date-of-my-flight` }} | ${'Click Articles_general_change'}      | ${`${link}/reschedule/how-do-i-change-the-date-of-my-flight`}
  ${'More articles...'}                       | ${change}                                                                                                                                                              | ${'Click More Articles_general_change'} | ${link}
`('"$control" opens its page', async ({ control, params, eventSource, deepLinkURL }) => {
  await openProduct();
  expect(await readEvents()).toMatchObject([
    { eventSource: 'Load Page', deepLinkURL: 'quorvanta://help/flight', profileId: '48210377' },
  ]);
  fireEvent.press(screen.getAllByText(control)[0]);
  expect(opened.state.params).toEqual(params);
  expect(await readEvents()).toMatchObject([{ eventSource, deepLinkURL, productType: 'flight' }]);
});

test('a link to the third topic opens it, in view', async () => {
  jest.useFakeTimers();
  await openProduct('flight/refunds-and-cancelled-flights');
  screen.getByRole('button', { name: 'Check-in and boarding', expanded: false });
  const topic = screen.getByRole('button', { name: /Refunds/, expanded: true });
  const { scrollTo } = screen.UNSAFE_getAllByType(ScrollView)[0].instance;
  fireEvent(topic, 'layout', { nativeEvent: { layout: { y: 1380 } } });
  await waitFor(() => expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 1380 }));
});

test.each`
  count | rows | hasMore
  ${6}  | ${4} | ${true}
  ${3}  | ${3} | ${true}
  ${2}  | ${2} | ${false}
`('of $count frequent questions $rows are shown', async ({ count, rows, hasMore }) => {
  await openProduct('gift-voucher', faq(count));
  screen.getByText('Frequent questions');
  expect(screen.getAllByText(/^Question/)).toHaveLength(rows);
  const more = screen.queryByText('More articles...');
  expect(Boolean(more)).toBe(hasMore);
  if (!more) return;
  fireEvent.press(more);
  expect(opened.state.params).toMatchObject({
    isFaq: true,
    productTitle: 'Gift Vouchers',
    faqArticles: questions(count),
  });
});

test('what lacks a slug is left out, and takes nothing else away', async () => {
  const articles = [{ title: 'Without a place' }, question(1)];
  await openProduct('flight', {
    '/getAnchorsByProduct': {
      categories: [
        {
          subCategories: [{ title: 'No block' }, { slug: 'flight+a+b', title: 'Block', articles }],
        },
        { title: 'No topic' },
        { slug: 'flight+c', title: 'Topic' },
      ],
    },
    '/getFaqArticle': { articles: [{ title: 'Without a place' }] },
  });
  screen.getByText('Question 1');
  screen.getByText('Topic');
  expect(screen.queryByText(/^(Without a place|No (block|topic)|Frequent questions)$/)).toBeNull();
});

test('without its frequent questions the page shows its topics', async () => {
  await openProduct('flight', { '/getFaqArticle': 400 });
  screen.getByText('My e-ticket has not arrived');
  expect(screen.queryByText('Frequent questions')).toBeNull();
});

test('an unknown product can be asked for again', async () => {
  const exceptions: Record<string, object | undefined> = {
    '/getAnchorsByProduct': { state: 'FAILED' },
  };
  answerFromSamples('', exceptions);
  render(<CxRoot rootTag={1} deepLink="quorvanta://help/flight" />);
  const retry = await screen.findByText('Try Again');
  exceptions['/getAnchorsByProduct'] = undefined;
  fireEvent.press(retry);
  await screen.findByText('Online check-in');
});

test('an open page that is told to show another product does so', async () => {
  await openProduct();
  fireEvent.press(screen.getAllByText('More articles...')[0]);
  act(() => opened.navigate(ROUTE_HELPCENTER_PRODUCT, { product: 'hotel', anchor: 'refunds' }));
  await screen.findByText('Hotels');
  screen.getByRole('button', { name: 'Refunds', expanded: true });
  expect(screen.queryByText('My e-ticket has not arrived')).toBeNull();
});

test('a self-service button opens its link of the app, or else its web page', async () => {
  await openProduct('flight', {
    '/sortableResource/getByType': {
      results: [
        {
          displayName: 'Both',
          metadata: { deepLink: 'quorvanta://refund', mobileUrl: 'https://a.example' },
        },
        { displayName: 'Web', metadata: { mobileUrl: 'https://b.example' } },
        { displayName: 'Nowhere', metadata: {} },
      ],
    },
  });
  expect(screen.queryByText('Nowhere')).toBeNull();
  fireEvent.press(screen.getByText('Both'));
  fireEvent.press(screen.getByText('Web'));
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://refund']]);
  expect(callsTo('QVNScreenNavigation', 'openInAppBrowser')).toEqual([['https://b.example']]);
});
