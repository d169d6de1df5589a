import { answerRequests } from '@host/testing/backend';
import { setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Linking } from 'react-native';
import type {
  ContactUsTransaction,
  LangAndPhone,
  PhoneNumberData,
} from '@/cx/contactUs/data/contactUsData';
import { isSecondTap } from '@/platform/taps/secondTap';
import { PhoneNumberListTray } from './PhoneNumberListTray';
import type { PhoneNumberListTrayProps } from './usePhoneNumberListTray';

const phone = (description: string, keyword: string, status = 'online'): PhoneNumberData => ({
  phoneNumber: `+${keyword}`,
  description,
  keyword,
  metadata: { status },
});

const indonesian: LangAndPhone = {
  countryCode: 'id',
  label: 'Bahasa Indonesia',
  phoneNumbersData: [phone('Jakarta QKredova', 'phone_call_id')],
};
const international = [
  phone('Singapore Call Center', 'phone_call_en_sg_1'),
  phone('United States Call Center', 'phone_call_en_us_1'),
  phone('Australia Call Center', 'phone_call_en_au_1', 'OFFLINE'),
  phone('Sales', 'phone_call_en_1'),
];
const english: LangAndPhone = {
  countryCode: 'en',
  label: 'English',
  phoneNumbersData: international,
};

const booking: ContactUsTransaction = {
  bookingData: {
    bookingId: 1180420351,
    productType: 'FLIGHT',
    transactionStatus: 'TRANSACTION_SUCCESS',
    bookingTitle: 'Jakarta to Bali',
  },
  isEligibleInAppCall: true,
};

const [trackBySection, trackByEventType, enterRoom, setLoading] = [
  jest.fn(),
  jest.fn(),
  jest.fn(async () => true),
  jest.fn(),
];

let changes: Partial<PhoneNumberListTrayProps>;

function Page() {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <PhoneNumberListTray
      isVisible={isVisible}
      supportedLangAndPhone={[indonesian, english]}
      selectableProductList={[
        { productCategoryId: '11', productCategoryName: 'Flight' },
        { productCategoryId: '12', productCategoryName: 'Hotel' },
      ]}
      isNoBIDEligableInAppCall
      phoneTrayCRText={{
        localPhoneNumberTitle: 'Local',
        internationalPhoneNumberTitle: 'International',
        phoneNumberTitleSubLabel: 'Rates apply',
      }}
      otherChannelMaintenanceCRText={{ title_call_partial: 'Some numbers are offline' }}
      inAppCallText={{ title: 'Internet call' }}
      callModuleHook={{ loading: false, enterRoom, setLoading }}
      trackFunctionBySectionName={trackBySection}
      trackFunctionByEventType={trackByEventType}
      onDismiss={() => setIsVisible(false)}
      setIsTrayListScrolled={() => {}}
      {...changes}
    />
  );
}

function openTray(props: Partial<PhoneNumberListTrayProps> = {}) {
  changes = props;
  renderScreen(Page);
}

const press = (name: string) => fireEvent.press(screen.getByText(name));

/** The sections with their numbers, as they are drawn. */
const getSections = () =>
  screen.queryAllByTestId(/^frame-phone-section-/).map((section) => [
    within(section)
      .getAllByTestId(/^label-title-phone-section-/)
      .map(({ props }) => props.children)
      .join(' '),
    ...within(section)
      .getAllByTestId('label-number-call-phone')
      .map(({ props }) => props.children),
  ]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const local = ['Local ⸱  Rates apply', '+phone_call_id'];
const [singapore, states, australia, sales] = international.map((entry) => entry.phoneNumber);
const roaming = 'International ⸱  Roaming fees might apply';

test.each`
  country | chosen       | languages                | sections                                                                                                                                             | warns
  ${'ID'} | ${undefined} | ${[indonesian, english]} | ${[local]}                                                                                                                                           | ${true}
  ${'ID'} | ${'English'} | ${[indonesian, english]} | ${[['Local ⸱  Rates apply', '+phone_call_id'], [roaming, singapore, states, australia, sales]]}                                                      | ${true}
  ${'SG'} | ${undefined} | ${[english]}             | ${[['Local ⸱  Rates apply', singapore], [roaming, states, australia, sales]]}                                                                        | ${true}
  ${'TH'} | ${undefined} | ${[indonesian]}          | ${[[roaming, '+phone_call_id']]}                                                                                                                     | ${false}
  ${'EN'} | ${undefined} | ${[english]}             | ${[['Global ⸱  Rates apply', states], [' ⸱  Rates apply', sales], ['Australia ⸱  Rates apply', australia], ['Singapore ⸱  Rates apply', singapore]]} | ${true}
  ${'EN'} | ${undefined} | ${undefined}             | ${[]}                                                                                                                                                | ${false}
`(
  'a customer in $country who chooses $chosen finds the numbers $sections',
  ({ country, chosen, languages, sections, warns }) => {
    setPlatform('ios', { locale: `en_${country}` });
    openTray({ supportedLangAndPhone: languages });
    if (chosen) {
      press('Change');
      press(chosen);
      expect(screen.getByTestId('label-selected-language')).toHaveTextContent(chosen);
    }
    const more = screen.queryByText('Show more phone numbers');
    if (more) fireEvent.press(more);
    expect(getSections()).toEqual(sections);
    expect(screen.queryAllByText('Some numbers are offline')).toHaveLength(warns ? 1 : 0);
  },
);

test('the second tap of a double tap calls none of the numbers that have come under the finger', () => {
  openTray();
  const isStopped = (time: number) => isSecondTap({ pageX: 100, pageY: 500, time });
  ['Change', 'English', 'Show more phone numbers'].forEach((name, index) => {
    const time = index * 1000;
    isStopped(time);
    press(name);
    expect([name, isStopped(time + 100)]).toEqual([name, true]);
  });
});

test('a tray that closes goes back to the language of the country', () => {
  openTray();
  press('Change');
  press('English');
  expect(screen.getByTestId('label-selected-language')).toHaveTextContent('English');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  const leaving = { includeHiddenElements: true };
  expect(screen.getByTestId('label-selected-language', leaving)).toHaveTextContent(
    'Bahasa Indonesia',
  );
});

const failure = "Sorry, there's an error during the process.\nPlease try again.";

test.each`
  answer                                                       | dialled                          | message
  ${{ status: 200, data: { phoneNumber: '+6221,2,#118042' } }} | ${'tel:%2B6221%2C2%2C%23118042'} | ${null}
  ${{ status: 200, data: {} }}                                 | ${null}                          | ${failure}
  ${{ status: 500 }}                                           | ${null}                          | ${failure}
`('the answer $answer dials $dialled and says $message', async ({ answer, dialled, message }) => {
  setPlatform('android');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const sent = answerRequests(answer);
  openTray({ transactionData: booking });
  const row = screen.getByTestId('button-call-phone-0');
  fireEvent.press(row);
  expect(row).toBeDisabled();
  fireEvent.press(row);
  await act(async () => {});
  fireEvent.press(row);

  expect(sent.map(({ body }) => (body as { data: object }).data)).toEqual([
    {
      selectedLanguage: 'id',
      selectedPhoneNumber: '+phone_call_id',
      phoneCountryCode: 'ID',
      isKredova: true,
      bookingId: 1180420351,
      productType: 'FLIGHT',
      transactionStatus: 'TRANSACTION_SUCCESS',
      isEligibleInAppCall: true,
    },
  ]);
  expect(openURL.mock.calls).toEqual(dialled ? [[dialled]] : []);
  expect(trackBySection.mock.calls).toEqual([
    [
      'PHONE_NUMBER_TRAY',
      {
        eventSource: 'click_+phone_call_id',
        actionLabel:
          '{"bookingId":"1180420351","productType":"FLIGHT","transactionStatus":"TRANSACTION_SUCCESS","isEligibleInAppCall":true}',
      },
      true,
    ],
  ]);
  if (message) expect(screen.getByText(message)).toBeOnTheScreen();
  expect(row).toBeEnabled();
});

describe('a call inside the app', () => {
  const explanation = 'Allow Quorvanta to access your microphone?';
  const refusal = /Please allow permission access/;

  test('starts at once for a booking', async () => {
    let endStart = () => {};
    enterRoom.mockImplementationOnce(
      () =>
        new Promise<boolean>((resolve) => {
          endStart = () => resolve(true);
        }),
    );
    openTray({ transactionData: booking });
    press('Internet call');
    expect(screen.getByTestId('button-in-app-call')).toBeDisabled();
    await act(async () => {});
    expect(enterRoom.mock.calls).toEqual([['id', null, booking.bookingData]]);
    await act(async () => endStart());
    expect(trackByEventType.mock.calls.map(([, { actionLabel }]) => actionLabel)).toEqual([
      'allow',
    ]);
  });

  test('asks first for the product where no booking is chosen', async () => {
    openTray();
    press('Internet call');
    expect(screen.getByTestId('button-call-now-product-select')).toBeDisabled();
    press('Hotel');
    expect(screen.getByRole('radio', { name: 'Hotel' })).toBeChecked();
    press('Call Now');
    expect(screen.getByTestId('button-close-product-select')).toBeDisabled();
    await act(async () => {});
    expect(enterRoom.mock.calls).toEqual([
      ['id', expect.objectContaining({ productCategoryId: '12' }), undefined],
    ]);
    expect(trackBySection.mock.calls.map(([, { eventSource }]) => eventSource)).toEqual([
      'Click In-app Call Button',
      'Select Product',
      'Click In-app Call Button',
    ]);
  });

  describe('without a microphone', () => {
    test.each(['denied', 'never_ask_again'])('can be tried again after "%s"', async (answer) => {
      setPlatform('ios', { microphone: answer });
      openTray({ transactionData: booking });
      press('Internet call');
      await act(async () => {});
      if (answer === 'never_ask_again') {
        act(() => jest.advanceTimersByTime(1000));
        expect(screen.getByText(explanation)).toBeOnTheScreen();
        expect(screen.getByTestId('button-in-app-call')).toBeDisabled();
        fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
      }
      expect(screen.getByText(refusal)).toBeOnTheScreen();
      expect(screen.getByTestId('button-in-app-call')).toBeEnabled();
      expect(enterRoom).not.toHaveBeenCalled();
    });

    test('can be tried again after a visit to the settings', async () => {
      const listen = jest.spyOn(AppState, 'addEventListener');
      setPlatform('ios', { microphone: 'never_ask_again' });
      openTray({ transactionData: booking });
      press('Internet call');
      await act(async () => {});
      act(() => jest.advanceTimersByTime(1000));
      fireEvent.press(screen.getByRole('button', { name: 'Allow' }));
      expect(screen.getByTestId('button-in-app-call')).toBeDisabled();

      act(() => {
        for (const [event, tell] of listen.mock.calls) if (event === 'change') tell('active');
        jest.advanceTimersByTime(1000);
      });
      expect(screen.getByTestId('button-in-app-call')).toBeEnabled();
    });
  });
});
