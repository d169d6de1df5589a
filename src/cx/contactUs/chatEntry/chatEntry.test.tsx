import { answerRequests } from '@host/testing/backend';
import { callsTo, setPlatform } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useProductData } from '@/cx/chat/useProductData';
import { ZNKContainer } from '@/kits/znk';
import { useSubmitConversationPreInteraction } from './useSubmitConversationPreInteraction';

let client: QueryClient;
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ZNKContainer>{children}</ZNKContainer>
  </QueryClientProvider>
);

beforeEach(() => {
  const options = { retry: 0, gcTime: Number.POSITIVE_INFINITY };
  client = new QueryClient({ defaultOptions: { queries: options, mutations: options } });
  setPlatform('android');
});
afterEach(() => client.clear());

const inbox = 'quorvanta://user/inbox/support';
const source = 'source=contact_us_landing_page';

test.each`
  answer                                                                          | reported    | link                        | says
  ${{ status: 200, data: { channelId: 'abc' } }}                                  | ${200}      | ${`${inbox}/abc?${source}`} | ${null}
  ${{ status: 200, data: null }}                                                  | ${200}      | ${`${inbox}/?${source}`}    | ${null}
  ${{ status: 200, data: { failReason: 'INVALID_OR_UNVERIFIED_BOOKING_ID' } }}    | ${200}      | ${null}                     | ${'Booking ID not found'}
  ${{ status: 200, data: { channelId: 'a', failReason: 'RATE_LIMIT_EXCEEDED' } }} | ${200}      | ${null}                     | ${'Sorry, something went wrong'}
  ${{ status: 500 }}                                                              | ${'FAILED'} | ${null}                     | ${'Sorry, something went wrong'}
`(
  'a conversation answered with $answer opens $link and says $says',
  async ({ answer, reported, link, says }) => {
    const sent = answerRequests(answer);
    const [trackingFn, onSuccess, onError] = [jest.fn(), jest.fn(), jest.fn()];
    const { result } = renderHook(
      () => useSubmitConversationPreInteraction({ trackingFn, onSuccess, onError }),
      { wrapper },
    );
    act(() => result.current.mutate({ copsProductId: '411', productLabel: 'Flight' }));
    await settleQueries(client);

    expect(sent.map(({ body }) => (body as { data: object }).data)).toEqual([
      { bookingId: null, bookingTitle: null, copsProductId: '411', productLabel: 'Flight' },
    ]);
    expect(trackingFn.mock.calls).toEqual([[expect.objectContaining({ status: reported })]]);
    expect(callsTo('QVNDeeplink', 'openURL')).toEqual(link ? [[link, false]] : []);
    expect(onSuccess).toHaveBeenCalledTimes(link ? 1 : 0);
    expect(onError).toHaveBeenCalledTimes(says ? 1 : 0);
    if (says) expect(screen.getByText(says)).toBeOnTheScreen();
    screen.unmount();
  },
);

test.each`
  data                                                                                                                           | chatEnabled | bookings
  ${{ transactionDetail: [{}, { bookingData: {} }], contentFeatureControl: { channelMaintenance: { enableChatAction: true } } }} | ${true}     | ${1}
  ${{ contentFeatureControl: { channelMaintenance: null } }}                                                                     | ${false}    | ${0}
`('the choice before a chat: $data', async ({ data, chatEnabled, bookings }) => {
  answerRequests({ status: 200, data });
  const { result } = renderHook(useProductData, { wrapper });
  expect(result.current).toMatchObject({ isLoading: false, isFetching: true });
  await settleQueries(client);
  expect(result.current.data.chatEnabled).toBe(chatEnabled);
  expect(result.current.data.bookingData).toHaveLength(bookings);
});
