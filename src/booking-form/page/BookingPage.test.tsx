import { LOGIN_EVENT } from '@host/areas/app';
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { holdAnswers } from '@host/testing/standInRequests';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { ROUTE_STD_BOOKING_FORM } from '@/shared/navigation/coreRouteNames';
import { setBookingContact, setBookingPrice } from '@/shared/store/bookingActions';
import { createAppStore } from '@/shared/store/createAppStore';
import { BaseBookingProvider } from '../BaseBookingProvider';
import { BookingAccessor } from '../BookingAccessor';
import type { CreateBookingResponse } from '../bookingRecords';
import { BookingProductSpec, CreateBookingProductSpec } from '../bookingSpecs';
import { BookingPage } from './BookingPage';
import { selectBookingData } from './bookingContexts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

class TourProvider extends BaseBookingProvider {
  /** What the form told the product, in order. */
  readonly heard: string[] = [];

  getTitle() {
    return 'Book a tour';
  }

  generateCreateBookingMainProductSpec() {
    return Object.assign(new CreateBookingProductSpec(), { productType: 'VISA' });
  }

  onBookingPageLoaded() {
    this.hear('loaded');
  }

  onBookingPageError() {
    this.hear('error');
  }

  onSubmitBooking() {
    this.hear('submit');
  }

  onSubmitBookingSuccess() {
    this.hear('success');
  }

  onSubmitBookingError() {
    this.hear('refused');
  }

  onBackToSearchFormPageFromBookingPageResponse() {
    this.hear('to the form');
  }

  onProductErrorFromBookingPageResponse(...[, errors, isDouble, button]: unknown[]) {
    this.hear(`product ${errors} ${isDouble} ${button}`);
  }
  onBackPressed() {
    this.hear('gone');
  }

  onProceedToPostBookingPage({ bookingId }: CreateBookingResponse) {
    this.hear(`pay ${bookingId}`);
  }

  private hear(news: string) {
    this.heard.push(news);
  }
}

const ayu = { travelerForm: { 'name.full': 'Ayu Lestari' } };
const bima = { travelerForm: { 'name.full': 'Bima Pratama' } };

/** One traveler, and all of the two people known already. */
const complete = {
  status: { code: 'OK' },
  generalResponse: {
    pricingDisplays: [
      { group: 'DEFAULT', amount: { currencyValue: { amount: 100, currency: 'IDR' } } },
      { group: 'TOTAL', amount: { currencyValue: { amount: 90, currency: 'IDR' } } },
    ],
  },
  cardDisplay: { productInformations: [{ cardDisplayType: 'VISA' }] },
  trackingSpec: { searchId: 's1', contexts: null, countries: ['JP', null, 'KR'] },
  contactDisplay: { preFillSpec: { preFillData: ayu } },
  travelerDetails: {
    travelerFormSpec: { adultCount: 1 },
    travelerPreFillSpec: { preFillSpecs: [{ preFillData: ayu }] },
  },
};

/** Opens the form from a screen before it, as products do. */
async function openForm(
  answers: Record<string, number | object | undefined>,
  beforeOpening = () => {},
) {
  const sent = answerFromSamples('', answers);
  beforeOpening();
  const store = createAppStore();
  const screens = { [ROUTE_STD_BOOKING_FORM]: BookingPage };
  renderScreen(() => <Text>Offers</Text>, { store, screens });

  async function openFor(provider: TourProvider) {
    const accessor = new BookingAccessor();
    accessor.setProductSpec(new BookingProductSpec());
    accessor.setBookingProvider(provider);
    accessor.setOwner('VISA');
    await act(async () => accessor.navigate());
  }

  const provider = new TourProvider();
  await openFor(provider);
  return {
    heard: provider.heard,
    store,
    openFor,
    requestsTo: (end: string) => sent.filter(({ path }) => path.endsWith(end)),
    getData: () => selectBookingData(store.getState()),
  };
}

async function press(text: string) {
  const target = await screen.findByText(text);
  // What comes into view asks the host for more.
  await act(async () => fireEvent.press(target));
}

test('two quick presses book once, at the price of the page, and lead to payment', async () => {
  let answer = () => {};
  const { heard, store, requestsTo } = await openForm({ bookingPage: complete }, () => {
    answer = holdAnswers(({ url }) => url.endsWith('createBooking'));
  });
  await screen.findByText('Book a tour');
  await screen.findByText('Continue');
  const price = { amount: { currencyValue: { amount: 5, currency: 'IDR' } } };
  act(() => void store.dispatch(setBookingPrice('VISA_SERVICE', price)));

  await press('Continue');
  const yes = await screen.findByText('Yes, Continue');
  fireEvent.press(yes);
  fireEvent.press(yes);
  const popupText = /^We're currently processing/;
  await screen.findByText(popupText);
  answer();
  await waitFor(() => expect(screen.queryByText(popupText)).toBeNull());
  // An iPhone would close payment in the place of the window that is leaving.
  expect(heard).toEqual(['loaded', 'submit', 'success']);
  await waitFor(() => expect(heard).toContain('pay 1190337214'));
  // Payment needs a moment to cover the page.
  await press('Continue');
  expect(screen.queryByText('Yes, Continue')).toBeNull();

  expect(heard).toEqual(['loaded', 'submit', 'success', 'pay 1190337214']);
  expect(callsTo('QVNStdBookingModule', 'saveToDatabase')).toMatchObject([
    [{ bookingId: '1190337214' }, 'VISA'],
  ]);
  expect(requestsTo('createBooking').map(({ body }) => body)).toEqual([
    {
      addOnProductSpecs: [],
      createBookingCrossSellAddOns: [],
      createBookingSimpleAddOns: [],
      bookingContact: { formData: ayu },
      createBookingTravelerSpecs: { adultFormData: [ayu], childFormData: [], infantFormData: [] },
      selectedProductSpec: { productType: 'VISA' },
      createBookingProductSpecificAddOns: [],
      trackingSpec: complete.trackingSpec,
      selectedPrice: { selectedPrice: { amount: 105, currency: 'IDR', nullOrEmpty: false } },
      currency: 'IDR',
    },
  ]);
});

test.each`
  type                      | button         | news
  ${'PROCEED'}              | ${'Primary'}   | ${['error', 'loaded']}
  ${'PROCEED_OR_BACK'}      | ${'Primary'}   | ${['error', 'loaded']}
  ${'PROCEED_OR_BACK'}      | ${'Secondary'} | ${['error', 'gone']}
  ${'BACK'}                 | ${'Primary'}   | ${['error', 'gone']}
  ${'BACK_OR_CHANGESPEC'}   | ${'Secondary'} | ${['error', 'to the form']}
  ${'SINGLE_BUTTON_DIALOG'} | ${'Primary'}   | ${['error', 'product sold false PRIMARY']}
  ${'DOUBLE_BUTTON_DIALOG'} | ${'Secondary'} | ${['error', 'product sold true SECONDARY']}
`('an offer that is refused with $type: $button leads to $news', async ({ type, button, news }) => {
  const dialog = { type, title: 'Sorry', primaryText: 'Primary', secondaryText: 'Secondary' };
  const status = { code: 'ERROR', dialog, productErrors: 'sold' };
  const { heard } = await openForm({ bookingPage: { ...complete, status } });
  await screen.findByText('Sorry');
  expect(heard).toEqual(['error']);
  expect(screen.queryByText('Continue')).toBeNull();
  await press(button);
  expect(heard).toEqual(news);
  expect(screen.queryByText('Continue') !== null).toBe(news.includes('loaded'));
});

test('what the server has to say stays until the page closes', async () => {
  const status = { code: 'OK_WITH_MESSAGE', message: 'The embassy is closed on Friday.' };
  const { heard } = await openForm({ bookingPage: { ...complete, status } });
  await act(async () => jest.advanceTimersByTime(60_000));
  screen.getByText('Continue');
  screen.getByText(status.message);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(heard).toEqual(['loaded', 'gone']);
  expect(screen.queryByText(status.message)).toBeNull();
});

test('an empty record tells of nobody: the page asks, and what it says leaves with it', async () => {
  const preFillSpec = { preFillData: { travelerForm: {} } };
  await openForm({
    bookingPage: {
      ...complete,
      contactDisplay: { preFillSpec },
      travelerDetails: {
        travelerFormSpec: { adultCount: 1 },
        travelerPreFillSpec: { preFillSpecs: [preFillSpec] },
      },
    },
  });
  await screen.findByText('Adult 1');
  await press('Continue');
  screen.getByText('Please fill in contact details.');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.queryByText('Please fill in contact details.')).toBeNull();
});

test('a product that the page lacks is not booked', async () => {
  const { requestsTo } = await openForm({ bookingPage: { ...complete, cardDisplay: {} } });
  await press('Continue');
  await press('Yes, Continue');
  await screen.findByText(/^Sorry, something went/);
  expect(requestsTo('createBooking')).toEqual([]);
});

test('an answer that nobody understands can be asked for again', async () => {
  const answers = { bookingPage: { status: { code: 'ERROR', dialog: { type: 'DANCE' } } } };
  const { heard, requestsTo } = await openForm(answers);
  const retry = await screen.findByText('Try Again');
  Object.assign(answers, { bookingPage: complete });
  fireEvent.press(retry);
  await screen.findByText('Continue');
  expect(heard).toEqual(['loaded']);
  expect(requestsTo('bookingPage')).toHaveLength(2);
});

test('a booking that the host cannot keep is paid all the same', async () => {
  host.modules.QVNStdBookingModule.saveToDatabase = () => {
    throw new Error('No such table');
  };
  const { heard } = await openForm({ bookingPage: complete });
  await press('Continue');
  await press('Yes, Continue');
  await waitFor(() => expect(heard.at(-1)).toBe('pay 1190337214'));
});

const refusal = (code: string, type: string) => ({
  status: {
    code,
    dialog: { type, message: 'It failed', primaryText: 'Primary', secondaryText: 'Secondary' },
    addOnErrors: { errors: [{ id: 'VISA_TNC' }] },
  },
});

test.each`
  answer                                                | text                        | button         | times | lastNews           | errors
  ${refusal('PRODUCT_ADDONS_ERROR', 'PROCEED')}         | ${'It failed'}              | ${'Primary'}   | ${2}  | ${'refused'}       | ${1}
  ${refusal('PRODUCT_ADDONS_ERROR', 'PROCEED_OR_STAY')} | ${'It failed'}              | ${'Secondary'} | ${1}  | ${'refused'}       | ${1}
  ${refusal('TRAVELER_ERROR', 'PROCEED')}               | ${'It failed'}              | ${'Primary'}   | ${1}  | ${'pay undefined'} | ${undefined}
  ${refusal('TRAVELER_ERROR', 'DANCE')}                 | ${'It failed'}              | ${undefined}   | ${1}  | ${'refused'}       | ${undefined}
  ${{ status: { code: 'OTHER_ERROR' } }}                | ${/^Sorry, something went/} | ${undefined}   | ${1}  | ${'refused'}       | ${undefined}
  ${500}                                                | ${/^Sorry, something went/} | ${undefined}   | ${1}  | ${'refused'}       | ${undefined}
`('after $answer the customer reads $text', async ({ answer, text, button, times, ...after }) => {
  const { heard, requestsTo, getData } = await openForm({
    bookingPage: complete,
    createBooking: answer,
  });
  await press('Continue');
  await press('Yes, Continue');
  await screen.findByText(text);
  if (button) await press(button);
  await waitFor(() => expect(requestsTo('createBooking')).toHaveLength(times));
  await waitFor(() => expect(heard.at(-1)).toBe(after.lastNews));
  expect(getData().createBookingAddOnErrors?.errors?.length).toBe(after.errors);
});

test('what is typed and ticked outlives a saved contact that comes late and a login, which asks for suggestions once', async () => {
  host.settings.loggedIn = false;
  let findContact = (_contact: object) => {};
  host.modules.QVNStdBookingModule.getSavedBookingContact = () =>
    new Promise((resolve) => {
      findContact = resolve;
    });
  let tellAppState = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellAppState = listener as typeof tellAppState;
    return { remove() {} };
  });

  const terms = { tncDetailsMap: { checkboxTitle: 'I agree' } };
  const productAddOnsDisplay = {
    generalProductAddOnInformation: [{ type: 'VISA_TNC', visaBookingAddonTnCDisplay: terms }],
  };
  const { store, requestsTo, getData } = await openForm({
    bookingPage: { ...complete, contactDisplay: {}, productAddOnsDisplay },
  });
  await press('I agree');
  act(() => void store.dispatch(setBookingContact(bima)));
  await act(async () => findContact(ayu));

  act(() => tellAppState('background'));
  host.settings.loggedIn = true;
  await act(async () => tellAppState('active'));
  await screen.findByText('Continue');
  screen.getByRole('checkbox', { checked: true });
  expect(requestsTo('travelerPicker')).toHaveLength(1);
  expect(requestsTo('bookingPage')).toHaveLength(1);
  expect(getData().bookingContact).toEqual(bima);
});

test.each(['bookingPage', 'travelerPicker'])(
  'who logs out before %s has answered takes the travelers of the account along',
  async (late) => {
    const logIn = (loggedIn: boolean) =>
      act(async () => {
        host.settings.loggedIn = loggedIn;
        host.emit(LOGIN_EVENT);
      });
    const suggested = { value: 'Dewi', picker: { primaryText: 'Dewi Anggraini' } };
    const travelerPickerAutoFill = { name: { type: 'AUT', list: [suggested] } };
    const name = { id: 'name', type: 'FIELD', componentName: 'InputField', label: 'Name' };
    const form = [{ id: 'f', type: 'FORM', componentName: 'SimpleForm', children: [name] }];
    const bookingPage = {
      ...complete,
      contactDisplay: { form },
      ...(late === 'bookingPage' && { travelerPickerAutoFill }),
    };

    host.settings.loggedIn = late === 'bookingPage';
    let release = () => {};
    await openForm({ bookingPage, travelerPicker: { travelerPickerAutoFill } }, () => {
      release = holdAnswers(({ url }) => url.endsWith(late));
    });
    await logIn(true);
    await logIn(false);
    await act(async () => release());

    await press('Fill In Contact Details');
    fireEvent(await screen.findByLabelText('Name'), 'focus');
    act(() => host.emit('keyboardWillShow', { endCoordinates: { height: 300 } }));
    expect(screen.queryByText('Dewi Anggraini')).toBeNull();
    await logIn(true);
    await screen.findByText('Dewi Anggraini');
    await logIn(false);
    await waitFor(() => expect(screen.queryByText('Dewi Anggraini')).toBeNull());
  },
);

test('another booking, opened while the form is open, starts on a page of its own', async () => {
  const { heard, store, openFor, requestsTo, getData } = await openForm({ bookingPage: complete });
  await screen.findByText('Continue');
  act(() => void store.dispatch(setBookingContact(bima)));
  const next = new TourProvider();
  await openFor(next);
  await screen.findByText('Continue');
  expect(heard).toEqual(['loaded', 'gone']);
  expect(next.heard).toEqual(['loaded']);
  expect(requestsTo('bookingPage')).toHaveLength(2);
  expect(getData().bookingContact).toEqual(ayu);
});
