import { answerRequests, type SentRequest } from '@host/testing/backend';
import { callsTo, host, setPlatform } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { cxScreenMap } from '@/cx/root/cxScreenMap';
import { queryClient } from '@/cx/root/queryClient';
import {
  ROUTE_HELPCENTER_ARTICLE_DETAIL,
  ROUTE_HELPCENTER_PRODUCT,
  ROUTE_HELPCENTER_SEARCH,
} from '@/cx/shared/cxConstants';
import type { CompatNavigation } from '@/shared/navigation/types';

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
  articles: [article('Popular')],
  categories: Array.from({ length: 13 }, (_, index) => ({
    slug: `product-${index + 1}`,
    title: `Product ${index + 1}`,
  })),
  result: { FLIGHT: { productSlug: 'flight', icon: 'https://pictures.example/flight.png' } },
  bookings: [
    booking,
    { ...booking, bookingType: 'HOTEL', bookingId: '1180433907', bookingTitle: 'Ubud' },
  ],
  results: [article('Related'), article('Second')],
};

let sent: SentRequest[];
const countRequests = (path: string) => sent.filter(({ url }) => url?.endsWith(path)).length;
const settle = () => settleQueries(queryClient);

async function openHomePage(data: object = answers, status = 200) {
  sent = answerRequests({ status, data });
  render(<CxRoot rootTag={1} deepLink="quorvanta://help?source=home" />);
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

beforeEach(() => {
  queryClient.clear();
  opened.length = 0;
});

test('a customer finds answers on the last booking', async () => {
  await openHomePage();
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
      entryPoint: 'home',
      profileId: '48210377',
      relatedArticleSeen: JSON.stringify(answers.articles),
    },
  ]);
});
