/*
 * Renders the contact-us root through its deep link over sampled answers, and checks what single
 * cards show, open and report. A test sets up its samples, lets openCard render and wait, presses
 * something, and then reads calls to the host, tracked events, stored notes or sent requests. The
 * query cache and the phone's storage outlive a render, so both are emptied after a test.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { holdAnswers } from '@host/testing/standInRequests';
import phoneStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { queryClient } from '@/shared/queries/queryClient';
import { ownStorage } from '@/shared/store/ownStorage';

afterEach(async () => {
  queryClient.clear();
  await phoneStorage.clear();
});

/** Of a card, the text that comes last. */
async function openCard(index: number, lastText: string) {
  // The samples must be in place before this render, because it starts the queries.
  render(<CxRoot rootTag={1} deepLink="quorvanta://contactus" />);
  const card = within(await screen.findByTestId(`card-booking-${index}`));
  await card.findByText(lastText);
  // The awaited text can appear while other queries still run; without this wait, a check that
  // something is absent could pass too early.
  await settleQueries(queryClient);
  return card;
}

const getOpenedLinks = () => callsTo('QVNDeeplink', 'openURL').map(([link]) => link);

const findEvent = (eventSource: string) =>
  host.events
    .map((event) => ('properties' in event ? event.properties : {}) as Record<string, unknown>)
    .findLast((event) => event.eventSource === eventSource);

/**
 * The label is itself JSON text, written by trackCard. Without a matching event String gives
 * 'undefined', which JSON.parse refuses, so a missing event fails the test.
 */
const getDetails = (eventSource: string) => JSON.parse(String(findEvent(eventSource)?.actionLabel));

const REFUND = 'quorvanta://refund/detail?bookingId=1180398264';

// The first note holds a status other than the current one; the second is cut off and can't be
// parsed. Both cases show the indicator and end with the same note. toEqual treats an undefined
// property like a missing one, so the second case also fits a label without isNeedAction.
test.each([
  {
    title: 'is news until it has been opened',
    stored: '{"1180398264_FLIGHT":"SUBMITTED"}',
    isNeedAction: 'TRUE',
    link: `${REFUND}&funnel_source=contactus`,
    storedThen: '{"1180398264_FLIGHT":"IN_PROGRESS"}',
  },
  {
    title: 'is as good as new where the notes on it are damaged',
    stored: '{"11803',
    isNeedAction: undefined,
    link: `${REFUND}&funnel_source=contactus`,
    storedThen: '{"1180398264_FLIGHT":"IN_PROGRESS"}',
  },
])('a refund in progress $title', async ({ stored, isNeedAction, link, storedThen }) => {
  // Has to be stored before the card is rendered, since the card judges by this note whether the
  // refund is news.
  await ownStorage.setItem('cx_refund_marker', stored);
  const sent = answerFromSamples('refund');
  const card = await openCard(0, 'In progress');
  expect(card.queryByTestId('frame-refundability-status')).toBeNull();
  expect(card.queryByText('Request a refund')).toBeNull();
  expect(sent.map(({ body }) => body.transactionStatus)).toContain('REFUND_IN_PROGRESS');

  // getByTestId throws when it finds nothing, so this line is itself the check that the indicator
  // stands before the press.
  card.getByTestId('frame-new-refund-progress-indicator');
  fireEvent.press(card.getByTestId('frame-refund-progress'));
  await settleQueries(queryClient);
  expect(card.queryByTestId('frame-new-refund-progress-indicator')).toBeNull();
  expect(getOpenedLinks()).toEqual([link]);
  expect(getDetails('click refund marker').refundProgress).toEqual({
    generalRefundStatus: 'IN_PROGRESS',
    refundProgressMarkerKey: 'Refund_In_Progress',
    isNeedAction,
  });
  expect(await phoneStorage.getItem('cx_refund_marker')).toBe(storedThen);
});

test('a refundable booking offers its refund before the articles', async () => {
  answerFromSamples('refund');
  const card = await openCard(1, 'Request a refund');
  card.getByText('Refundable');
  expect(card.getAllByTestId(/^card-booking-article-list-/)).toHaveLength(3);

  fireEvent.press(card.getByText('Request a refund'));
  await settleQueries(queryClient);
  // Comparing the whole list also catches a link that one press opens twice.
  expect(getOpenedLinks()).toEqual([
    'quorvanta://refund/request?bookingId=1180433907&funnel_source=contactus',
  ]);
  expect(getDetails('click entry point')).toMatchObject({ type: 'refund', cardPosition: 1 });
});

test.each(['getBookingRefundableItems', 'getBookingItemsRefundProgress'])(
  'without an answer from %s a card says nothing about refunds',
  async (path) => {
    // One of the two requests fails while the other keeps its sample, so either failure alone must
    // be enough to silence the card.
    answerFromSamples('refund', { [path]: 500 });
    await openCard(1, 'How do I cancel my hotel?');
    expect(screen.queryByText('Refundable')).toBeNull();
    expect(screen.queryByText('Request a refund')).toBeNull();
    expect(screen.queryByTestId('frame-refund-progress')).toBeNull();
  },
);

test('while calls are closed a card still offers a chat', async () => {
  answerFromSamples('calls-closed');
  const card = await openCard(0, 'Calls are closed for now. Chat with us instead.');
  expect(card.getByTestId('button-call-card-0')).toBeDisabled();
  expect(card.getByTestId('button-chat-card-0')).toBeEnabled();
});

// The popular card's index equals the number of bookings in the row: 0 without any, 1 after one
// booking. The contact card follows one place later, and its wording depends on whether the
// customer has bookings.
test.each`
  customer         | popularCard | title                                                 | sectionName
  ${'no-bookings'} | ${0}        | ${'Need help with a product or booking? Contact us!'} | ${'NEED_INFORMATION_CARD'}
  ${'priority'}    | ${1}        | ${'How to find your booking'}                         | ${'FIND_BOOKING_CARD'}
`('after the bookings: popular topics and "$title"', async (life) => {
  answerFromSamples(life.customer);
  const popular = await openCard(life.popularCard, 'Find more answers');
  expect(popular.getAllByTestId(/^card-booking-article-list-/)).toHaveLength(5);
  expect(popular.queryByTestId('button-help-center')).toBeNull();

  // The row draws its last cards once it knows its size.
  const firstCard = screen.getByTestId('card-booking-0');
  // An event fired on a card climbs to the nearest parent that handles it, which lets the row
  // learn its size without a real layout.
  fireEvent(firstCard, 'contentSizeChange', 1000, 500);
  const size = { width: 1000, height: 500 };
  const scroll = { contentOffset: { x: 1, y: 0 }, layoutMeasurement: size, contentSize: size };
  fireEvent.scroll(firstCard, { nativeEvent: scroll });
  const contact = within(await screen.findByTestId(`card-booking-${life.popularCard + 1}`));
  contact.getByText(life.title);
  fireEvent.press(contact.getByText('Chat now'));
  // This event carries sectionName among its own properties and has no actionLabel, so getDetails
  // can't be used.
  expect(findEvent('click see more for chat')).toMatchObject({ sectionName: life.sectionName });
});

test('while a chat is being opened no card takes another press', async () => {
  const sent = answerFromSamples('', { submitConversationPreInteraction: 500 });
  await openCard(0, 'Find more answers from our team');
  // Answers are held back from here on, not earlier, because openCard needs its own queries
  // answered.
  const goOn = holdAnswers();

  fireEvent.press(screen.getByTestId('button-chat-card-0'));
  fireEvent.press(screen.getByTestId('button-chat-card-0'));
  await screen.findByRole('button', { name: /^Chat now, Jakarta/, busy: true });
  for (const id of ['button-call-card-0', 'button-chat-card-1', 'button-help-center']) {
    expect(screen.getAllByTestId(id)[0]).toBeDisabled();
  }
  goOn();
  await settleQueries(queryClient);
  expect(screen.getByTestId('button-chat-card-1')).toBeEnabled();
  // Two presses and a 500 still make one request: neither the second press nor the failure sends
  // another.
  expect(sent.filter(({ path }) => path.endsWith('submitConversationPreInteraction'))).toHaveLength(
    1,
  );
  expect(getDetails('click_send_message')).toMatchObject({
    isFormless: 'TRUE',
    itineraryId: '1180420352',
    bookingId: 1180420351,
    status: 'FAILED',
  });
});
