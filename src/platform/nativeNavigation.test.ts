import { host } from '@host/testing/host';
import { nativeNavigation } from './nativeNavigation';

const payment = {
  bookingId: 'booking',
  auth: 'auth',
  invoiceId: 'invoice',
  productType: nativeNavigation.PAYMENT_TYPE.VISA,
  payAuth: 'payAuth',
  email: 'ayu@example.com',
};

test.each`
  operation                    | given                              | method                                  | received
  ${'navigateToPayment'}       | ${[payment]}                       | ${'navigateToPayment'}                  | ${['booking', 'invoice', 'auth', 'visa', 'payAuth']}
  ${'navigateToLogin'}         | ${[]}                              | ${'navigateToLogin'}                    | ${[undefined, undefined, 'Others']}
  ${'navigateToRegister'}      | ${['Contact Us', 'Cx', '']}        | ${'navigateToRegister'}                 | ${['Contact Us', 'Cx', '']}
  ${'navigateToExperienceSBF'} | ${[{ event: { eventKey: 'e1' } }]} | ${'navigateToStdBookingFormExperience'} | ${['{"event":{"eventKey":"e1"}}']}
  ${'navigateToKyc'}           | ${['a', 'b']}                      | ${'navigateToKyc'}                      | ${['a', 'b', false]}
`('$operation reaches the host as $received', ({ operation, given, method, received }) => {
  const operations = nativeNavigation as unknown as Record<string, (...args: unknown[]) => unknown>;
  operations[operation](...given);
  expect(host.calls).toEqual([{ module: 'QVNScreenNavigation', method, args: received }]);
});

test('the in-app browser opens web pages and no scripts', () => {
  nativeNavigation.openInAppBrowser('javascript:alert(1)');
  nativeNavigation.openInAppBrowser('https://example.com');
  expect(host.calls.map((call) => call.args)).toEqual([['https://example.com']]);
});
