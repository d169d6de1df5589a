import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setBookingPrice } from '@/shared/store/bookingActions';
import { createAppStore } from '@/shared/store/createAppStore';
import type { BookingPageResponse, ProductAddOnInformation } from '../bookingRecords';
import {
  BookingRefsContext,
  BookingResponseContext,
  createBookingRefs,
} from '../page/bookingContexts';
import { VisaBookingProvider } from '../visa/VisaBookingProvider';
import { PaymentBenefitSection } from './PaymentBenefitSection';
import { PriceDetailsSection } from './PriceDetailsSection';
import { ProductAddOnSection } from './ProductAddOnSection';
import { ProductSummarySection } from './ProductSummarySection';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(response: BookingPageResponse, addOns: ProductAddOnInformation[] = []) {
  const refs = createBookingRefs();
  const store = createAppStore();
  renderScreen(
    () => (
      <BookingResponseContext value={{ bookingResponse: response }}>
        <BookingRefsContext value={refs}>
          <ProductSummarySection />
          <ProductAddOnSection addOnSectionType="GENERAL" addOns={addOns} />
          <PriceDetailsSection />
          <PaymentBenefitSection />
        </BookingRefsContext>
      </BookingResponseContext>
    ),
    { store },
  );
  await act(async () => {});
  return { addOnRefs: refs.widgetRefs.GENERAL, store };
}

const visa = (visaBookingProductInformation?: object) => ({
  cardDisplayType: 'VISA',
  visaBookingProductInformation,
});

test('a visa tells what is known of it, in either layout; nobody draws a cruise', async () => {
  const japan = visa({
    cardTitle: 'Japan',
    visaCategory: 'Tourist',
    visaType: 'Single',
    visitDate: String(new Date(2027, 2, 5).getTime()),
    additionalInformationList: ['15 days'],
  });
  const productInformations = [{ cardDisplayType: 'CRUISE' }, japan, visa()];
  const shown = () =>
    screen.getAllByText(/^(Japan|.*,.*|15 days)$/).map((text) => text.props.children);
  const expected = ['Japan', 'Tourist, Single', 'Departure date: Fri, 5 Mar 2027', '15 days', ', '];
  await open({ cardDisplay: { productInformations } });
  expect(shown()).toEqual(expected);
  screen.unmount();
  await open({
    generalResponse: { productDisplayType: 'MULTIPLE' },
    cardDisplay: { productInformations },
  });
  screen.getByText('Tap to see product details');
  expect(shown()).toEqual(expected);
});

test('a visa is booked with what the server said of it, and paid without a second key', () => {
  const provider = new VisaBookingProvider();
  const spec = provider.generateCreateBookingMainProductSpec(visa({ visaBookingPageSpec: 'JP' }));
  expect(JSON.parse(JSON.stringify(spec.getSpec()))).toEqual({
    productType: 'VISA',
    visaBookingPageProductSpec: 'JP',
  });
  provider.onProceedToPostBookingPage({ bookingId: '1', invoiceId: '2', auth: '3', payAuth: '4' });
  expect(callsTo('QVNScreenNavigation', 'navigateToPayment')).toEqual([
    ['1', '2', '3', 'visa', undefined],
  ]);
});

test('terms stop the customer until they are ticked; of two alike the later counts', async () => {
  const terms = (checkboxTitle: string) => ({
    type: 'VISA_TNC',
    visaBookingAddonTnCDisplay: { tncDetailsMap: { checkboxTitle } },
  });
  const { addOnRefs } = await open({}, [
    { type: 'TITLE', titleDisplay: { label: 'Your consent' } },
    { type: 'CRUISE_MENU' },
    { type: 'VISA_SERVICE' },
    terms('First'),
    terms('Second'),
  ]);
  screen.getByText('Your consent');
  const validate = () => {
    let answers: unknown[] = [];
    act(() => {
      answers = addOnRefs.list().map((addOn) => addOn.validate());
    });
    return answers;
  };
  fireEvent.press(screen.getByText('First'));
  expect(validate()).toEqual([true, false]);
  screen.getByText(/^We encountered a temporary disruption/);
  fireEvent.press(screen.getByText('Second'));
  expect(validate()).toEqual([true, true]);
});

const line = (group: string, label: string, amount: number | string) => ({
  group,
  label,
  amount: { currencyValue: { amount, currency: 'IDR' } },
});

test('the price adds up what its lines say, those of add-ons among them', async () => {
  const pricingDisplays = [line('DEFAULT', 'Visa', 500), line('DISCOUNT', 'Gift', -100)];
  const { store } = await open({
    generalResponse: { pricingDisplays: [...pricingDisplays, line('TOTAL', 'To pay', 450)] },
  });
  const money = () => screen.getAllByText(/^-?Rp/).map(({ props }) => props.children);
  fireEvent.press(screen.getByText('To pay'));
  act(() => jest.advanceTimersByTime(1000));
  expect(money()).toEqual(['Rp\u00a0400', 'Rp\u00a0500', '-Rp\u00a0100']);
  act(() => void store.dispatch(setBookingPrice('VISA_SERVICE', line('DEFAULT', 'Courier', '25'))));
  expect(money()).toEqual(['Rp\u00a0425', 'Rp\u00a0500', '-Rp\u00a0100', 'Rp\u00a025']);
});

test.each`
  loggedIn | user                     | message
  ${true}  | ${{ name: 'A<b>&amp;' }} | ${'This account (A<b>&amp;) will earn 320 Points.'}
  ${true}  | ${null}                  | ${'This account will earn 320 Points.'}
  ${false} | ${{ name: 'Ayu' }}       | ${'Log in or Register now to earn Points! No worries, your booking will be saved.'}
`('$user, logged in: $loggedIn, reads "$message"', async ({ loggedIn, user, message }) => {
  host.settings.loggedIn = loggedIn;
  host.modules.QVNUserProvider.getUserSignIn = async () => user;
  await open({
    paymentBenefit: {
      loyaltyPointAPI: { isEligible: true, amount: 320 },
      installmentAPI: { isShown: false, label: 'Pay later' },
    },
  });
  screen.getByText(message);
  expect(screen.queryByText('Pay later')).toBeNull();
});
