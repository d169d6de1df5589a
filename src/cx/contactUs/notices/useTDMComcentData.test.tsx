import { answerFromSamples } from '@host/testing/answerFromSamples';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useTDMComcentData } from './useTDMComcentData';

const booked = (productType: string) => ({ bookingData: { productType } });
const article = (articleId: number, lastUpdateAt = 'today') => ({
  articleId,
  articleTitle: 'Title',
  articleDescription: 'Description',
  bannerTitle: 'Banner',
  lastUpdateAt,
});
const some = (count: number) => Array.from({ length: count }, (_, index) => article(index));

const LIST = 'communication-center/list';
const LAST_BOOKINGS = 'getCustomerBookingData';

test.each([
  { title: 'a flight', bookings: [booked('FLIGHT_HOTEL')], asks: [LIST], shown: 10 },
  { title: 'no flight', bookings: [booked('HOTEL')], asks: [], shown: 0 },
  { title: 'no bookings', bookings: [], asks: [], shown: 0 },
  { title: 'bookings that the page does not know', asks: [LAST_BOOKINGS, LIST], shown: 10 },
  {
    title: 'a flight, but incomplete notices',
    bookings: [booked('FLIGHT')],
    articleList: [article(1, ''), ...some(3), { ...article(2), bannerTitle: undefined }],
    asks: [LIST],
    shown: 3,
  },
  {
    title: 'a flight, but the notices are off',
    bookings: [booked('FLIGHT')],
    isOff: true,
    asks: [],
  },
])('notices for a customer with $title', async ({ bookings, isOff, asks, shown, ...answer }) => {
  const { articleList = some(15) } = answer;
  const sent = answerFromSamples('', {
    [LIST]: { articleList },
    getFeatureControlData: { result: !isOff },
  });
  const client = new QueryClient();
  // Each page that opens asks once, also when it finds the answers of the last one.
  for (const _ of ['first page', 'second page']) {
    sent.length = 0;
    const { result, unmount } = renderHook(
      () => useTDMComcentData({ transactionList: bookings }).data,
      {
        wrapper: ({ children }: PropsWithChildren) => (
          <QueryClientProvider client={client}>{children}</QueryClientProvider>
        ),
      },
    );
    await settleQueries(client);
    await waitFor(() => expect(result.current?.articleList.length).toBe(shown));
    const asked = sent.map(({ path }) => path).filter((path) => !path.endsWith('ControlData'));
    expect(asked).toEqual(asks.map((path) => expect.stringContaining(path)));
    unmount();
  }
  client.clear();
});
