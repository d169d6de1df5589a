/*
 * Checks what `itineraryBridge` hands to the host's module on each system, and what it makes of
 * the answers. A fake host records the calls, and the tests compare their arguments. The table
 * covers operations whose arguments are mostly fixed by the system; the tests below it cover
 * reading bookings and taking pictures.
 */
import { callsTo, host, setPlatform } from '@host/testing/host';
import { itineraryBridge } from './itineraryBridge';

// Every view that exists gets the tag 7, and a missing one stays missing, so no real view has to
// be drawn.
jest.mock('@/platform/nativeView', () => ({ getViewTag: (view: unknown) => view && 7 }));

const key = { bookingId: '1', itineraryId: '2' };
/** As the backend writes it. */
const text = JSON.stringify({ ...key, auth: null });
/**
 * The booking is given as text with a null in it. Wherever the table expects `key`, the text was
 * parsed and its null dropped.
 */
const itinerary = { bookingIdentifier: text, entryPoint: 'x' };
const section = { itinerary, isHelpCenterEnabled: true, isMessageCenterEnable: false };
const tracked = { bookingId: '1', itineraryId: '2', itineraryType: 'y', userTripStatus: 'z' };

// An empty list means that Android is told nothing. `trackOpen` alone passes the booking on as
// written, null included. For `tapAccordion`, Android's three flags are expanded, help center and
// messages, in that order.
test.each`
  operation                   | given                                 | ios                    | android
  ${'trackOpen'}              | ${['a', text]}                        | ${['a', text]}         | ${['a', text]}
  ${'trackAction'}            | ${[tracked, 'REFUND']}                | ${[tracked, 'REFUND']} | ${[tracked, 'REFUND', false, null]}
  ${'isHelpCenterVisible'}    | ${[itinerary]}                        | ${[key]}               | ${[]}
  ${'isSendMessageVisible'}   | ${[itinerary]}                        | ${[key]}               | ${[]}
  ${'tapAccordion'}           | ${[{ ...section, isExpanded: true }]} | ${[key, true]}         | ${[key, 'x', true, true, false]}
  ${'navigateToHelpCenter'}   | ${[section]}                          | ${[key]}               | ${[key, 'x', true, false]}
  ${'navigateToSendMessage'}  | ${[section]}                          | ${[key]}               | ${[key, 'x', true, false]}
  ${'navigateToContactUs'}    | ${[section]}                          | ${[key]}               | ${[key, 'x', true, false]}
  ${'navigateToPurchaseList'} | ${[itinerary]}                        | ${[key]}               | ${[]}
  ${'openSendReceipt'}        | ${[{ itinerary, itemName: 'Car' }]}   | ${[key]}               | ${[key, 'Car', 'x']}
`('$operation tells each system what it wants to know', ({ operation, given, ...expected }) => {
  // The cast to one name gives TypeScript a single signature to call; the operation that runs is
  // still the row's own.
  const run = itineraryBridge[operation as 'trackOpen'] as (...args: unknown[]) => unknown;
  // The bridge asks for the system at each call, so one import serves both. `pop` takes the latest
  // call, which belongs to the system just set.
  for (const os of ['ios', 'android'] as const) {
    setPlatform(os);
    run(...given);
    expect(callsTo('QVNItineraryModule', operation).pop()).toEqual(expected[os]);
  }
});

test('bookings go out as records and come back as records, however they are written', async () => {
  const { QVNItineraryModule: module } = host.modules;
  const asked = jest.fn(async () => '{"itineraryId":"2"}');
  // Takes the place of the host's function, so the test can choose the answer, here a JSON text.
  module.getItineraryWithBookingIdentifier = asked;
  const { getItineraryWithBookingIdentifier: get } = itineraryBridge;
  expect(await get(text)).toEqual({ itineraryId: '2' });
  // Without a booking the bridge sends its empty one. Empty texts aren't null, so all five fields
  // arrive.
  await get();
  expect(asked.mock.calls).toEqual([
    [key],
    [{ bookingId: '', itineraryId: '', productMappingId: '', itineraryType: '', auth: '' }],
  ]);
  // The parser's error reaches the caller as a rejection, not as an empty booking.
  await expect(get('no record')).rejects.toThrow(SyntaxError);
});

test('a picture is taken of all views, or of none', async () => {
  const view = { current: {} } as never;
  await itineraryBridge.shareAsScreenshot({ refs: [view, 31] });
  await itineraryBridge.shareAsScreenshot();
  // The first view has a tag, but the second is null, so the bridge throws before it calls the
  // host.
  await expect(
    itineraryBridge.shareAsScreenshot({ refs: [view, { current: null }] }),
  ).rejects.toThrow('ref.current is null');
  // Two calls, each with one list as its only argument: 7 for the view and 31 as given, then an
  // empty list. The rejected picture left no call.
  expect(callsTo('QVNItineraryModule', 'shareAsScreenshot')).toEqual([[[7, 31]], [[]]]);
});
