/*
 * Plays the claim flow through its screens, from the form for a benefit to the payment page,
 * against a simulated backend. Small helpers press, type and let fake time pass; the tests combine
 * them and then check what is on the screen, which requests were sent and which events were
 * tracked. Time moves only when a test advances it, so the save delay and reloads can be met at an
 * exact moment. The last test checks the wording of answers without any screen.
 */
import { eventsOf } from '@host/testing/eventsOf';
import { host } from '@host/testing/host';
import { openInsuranceScreen } from '@host/testing/openInsuranceScreen';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  ROUTE_INSURANCE,
  ROUTE_INSURANCE_CLAIM_FORM,
  ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT,
  ROUTE_INSURANCE_MY_INSURANCE,
} from '@/insurance/root/insuranceRouteNames';
import { isSecondTap } from '@/platform/taps/secondTap';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { queryClient } from '@/shared/queries/queryClient';
import { getValueDisplay } from './form/answerText';
import { InsuranceClaimPayment } from './payment/InsuranceClaimPayment';
import { claimScreens } from './screens';

beforeEach(() => {
  // Lets the tests stop in the middle of the 500 ms save delay.
  jest.useFakeTimers();
  // The navigator warns of the functions among the parameters.
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

/**
 * These ids also end up in `specId` on the payment page: benefit 41 gives "7301040-41".
 */
const LATE_FLIGHT = 41;
const LOST_BAGGAGE = 42;
const policy = { productName: 'Travel Full', policyId: '7301040', insuranceBookingItemId: '60075' };

const screens = {
  ...claimScreens,
  /** Takes the late flight. */
  [ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT]: ({ navigation }: NavigationProps) => (
    <Text
      onPress={() =>
        navigation.navigate(ROUTE_INSURANCE_CLAIM_FORM, {
          ...policy,
          insurancePlanBenefitId: LATE_FLIGHT,
        })
      }
    >
      Choose
    </Text>
  ),
  [ROUTE_INSURANCE]: () => null,
  [ROUTE_INSURANCE_MY_INSURANCE]: ({ navigation }: NavigationProps) => (
    <Text>My insurance {navigation.getParam<number>('initialPage')}</Text>
  ),
};

/**
 * The asynchronous `act` also lets resolved promises reach the screen. The default of 1000 ms is
 * longer than the save delay, so a save that was started is finished afterwards.
 */
const pass = (milliseconds = 1000) => act(async () => jest.advanceTimersByTime(milliseconds));

const Start = ({ navigation }: NavigationProps) => (
  <Text
    onPress={() =>
      navigation.navigate(ROUTE_INSURANCE_CLAIM_FORM, {
        ...policy,
        insurancePlanBenefitId: LOST_BAGGAGE,
      })
    }
  >
    Start
  </Text>
);

/**
 * Opens the form for lost baggage by way of the start screen, so there is a page below it to go
 * back to.
 */
const openForm = async (customer?: string) => {
  const view = openInsuranceScreen(Start, { screens, customer });
  await press('Start');
  return view;
};

/**
 * Opens the payment page directly, without the form. `exceptions` is handed on as the same object,
 * since tests change it later to make a request fail or succeed.
 */
const openPayment = (
  customer: string,
  exceptions?: Record<string, number | object | undefined>,
  benefit = LATE_FLIGHT,
) =>
  openInsuranceScreen(InsuranceClaimPayment, {
    params: { ...policy, benefitName: 'It', specId: `7301040-${benefit}` },
    screens,
    customer,
    exceptions,
  });

/** As after a login: whatever the backend told is asked for again. */
const loadAnew = async () => {
  // The page is drawn without its answers before the new ones come.
  act(() => {
    // Not awaited: the reset empties the queries and has the ones in use fetched again, and the
    // page must be drawn in between.
    queryClient.resetQueries();
    // Advancing by zero still runs the timers that are already due.
    jest.advanceTimersByTime(0);
  });
  await pass();
};

async function press(text: string, position = 0) {
  // Waits for the text to appear; a text that stays away fails the test here.
  const found = await screen.findAllByText(text);
  // A position beyond the matches falls back to the first one.
  fireEvent.press(found.at(position) ?? found[0], { nativeEvent: {} });
  await pass();
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * Works on the bag that is still empty, because a filled one is listed under its answer, such as
 * "Red suitcase", and no longer under "Describe the bag".
 */
async function describeBag(bag: string) {
  await press('Describe the bag');
  type('The bag', bag);
  await press('Clothes');
  type('Worth in Rp', '500000');
  await press('Save');
}

/**
 * `meanwhile` runs while the section is still open, with everything typed and nothing saved.
 */
async function fillContact(meanwhile = async () => {}) {
  await press('How can the insurer reach you?');
  type('Full name', 'Sari Wulandari');
  type('Mobile Number', '81234567890');
  type('Email', 'sari@example.com');
  await meanwhile();
  await press('Save');
}

// Meets the form's refusals in turn: an empty bag, an empty contact section, terms not agreed to,
// and last the backend itself.
test('a claim is sent with the bag that is left, and a refusal takes nothing away', async () => {
  const { getSent } = await openForm('unlucky-claim');
  await describeBag('Red suitcase');
  const tap = { pageX: 90, pageY: 420, time: 1000 };
  // Notes a first tap at this place. The one compared below comes 150 ms later at the same spot,
  // after "Add" has moved the cards.
  isSecondTap(tap);
  await press('Add another bag');
  // "Remove" has moved there.
  expect(isSecondTap({ ...tap, time: 1150 })).toBe(true);
  // The last bag is still empty, so this press shows a message on its card and adds nothing.
  await press('Add another bag');
  screen.getByText('Please fill this form first before you can add another one');
  await describeBag('Blue backpack');
  // Presses the first "Remove", which belongs to the red suitcase.
  await press('Remove');
  expect(screen.queryByText('Red suitcase')).toBeNull();

  await press('Continue');
  screen.getByText('Please fill this form');
  await fillContact();
  await press('Continue');
  screen.getByText('To continue, you must agree to the insurance Terms & Conditions');
  // Every refusal so far came from the form, before any request was sent.
  expect(getSent('claimPage/validate')).toEqual([]);

  await press('I agree to the terms of the insurance');
  await press('Continue');
  screen.getByText('The insurer is busy. Please try again in a moment.');
  await press('Continue');
  await screen.findByText('Bank Account Details');
  // The same claim goes out twice: the first is refused, the second accepted. Equal bodies show
  // that the refusal left the draft alone.
  const [refused, accepted] = getSent('claimPage/validate');
  expect(accepted).toEqual(refused);
  // `toMatchObject` allows further properties but compares the length of arrays, so this also
  // proves that just one bag is sent. The empty object for the contact section asks merely for one
  // item there.
  expect(accepted).toMatchObject({
    policyId: '7301040',
    insuranceBookingItemId: '60075',
    insurancePlanBenefitId: LOST_BAGGAGE,
    claimFormAnswers: [
      {
        sectionType: 'BAG',
        formAnswers: [
          {
            answers: expect.arrayContaining([
              expect.objectContaining({ id: 'bag', inputFieldAnswer: 'Blue backpack' }),
            ]),
          },
        ],
      },
      { sectionType: 'CONTACT', formAnswers: [{}] },
    ],
  });
  const about = { policy_id: '7301040', benefit_name: 'Lost baggage' };
  const events = eventsOf('INSURANCE_CLAIM_FORM_PAGE');
  expect(events[0]).toEqual(['page', about]);
  expect(events.at(-1)).toEqual(['continue_button', about]);
});

test('whoever leaves a section right after "Save" finds the claim as it was', async () => {
  await openForm();
  await describeBag('Red suitcase');
  await press('Red suitcase');
  type('The bag', 'Green suitcase');
  fireEvent.press(screen.getByText('Save'));
  // 300 ms is short of the 500 ms delay, so "Back" comes while the save is still waiting. The full
  // second after it would be enough for the save to run if nothing stopped it.
  await pass(300);
  fireEvent.press(screen.getByLabelText('Back'));
  await pass();
  screen.getByText('Red suitcase');
  expect(screen.queryByText('Green suitcase')).toBeNull();
});

test('two quick presses on "Save" close one page', async () => {
  await openForm();
  await press('Describe the bag');
  type('The bag', 'Red suitcase');
  await press('Clothes');
  type('Worth in Rp', '500000');
  fireEvent.press(screen.getByText('Save'));
  // The presses are 400 ms apart, so the save moves from 500 to 900 ms. At 800 ms the page must
  // still be open, which shows that the first timer was cleared.
  await pass(400);
  fireEvent.press(screen.getByText('Save'));
  await pass(400);
  expect(screen.queryByText('Selected Benefit')).toBeNull();
  await pass();
  screen.getByText('Selected Benefit');
  // A second save would add another "save_button" here.
  expect(eventsOf('INSURANCE_CLAIM_FORM_ADD_DETAIL_PAGE').map(([category]) => category)).toEqual([
    'page',
    'save_button',
  ]);
});

test('a claim that loads anew keeps what was filled in, also what is being typed', async () => {
  await openForm();
  await describeBag('Red suitcase');
  // The reload happens while the contact section is open, so the save must still reach a form that
  // was drawn anew underneath.
  await fillContact(loadAnew);
  await screen.findByText('Sari Wulandari');
  screen.getByText('Red suitcase');
});

test('another benefit begins with empty questions', async () => {
  await openForm();
  await fillContact();
  await press('Change Benefit');
  await press('Choose');
  await screen.findByText('Which flight was late?');
  // The section shows its empty wording again, although it was filled in under the other benefit.
  screen.getByText('How can the insurer reach you?');
});

test('the bank names the holder until it is asked too often; what could not be sent is sent again', async () => {
  // Makes the submission fail with status 500 until the entry is cleared further down.
  const exceptions: Record<string, number | undefined> = { 'claim/submit': 500 };
  const { getSent } = openPayment('many-accounts', exceptions);
  await press('Submit Claim');
  screen.getByText('Please choose a bank account for everybody');

  const enterAccount = async () => {
    await press('Bank');
    await press('Bank Merapi');
    type('Account Number', '7788123');
  };
  // No holder is typed for the first person; the name in capitals comes back from the bank. For
  // the second person the holder has become a required field, so the first "Save" there is
  // stopped.
  await press('Sari Wulandari');
  await enterAccount();
  await press('Save this account');
  await press('Save');
  await press('Add Bank Account');
  await press('Budi Santoso');
  await enterAccount();
  await press('Save');
  screen.getByText('Please fill this required field');
  type('Account Holder', 'Budi S.');
  await press('Save');
  await press('Add Bank Account');

  // The save without a holder sent nothing, so there are two requests. The first carries no holder
  // name, the second the typed one.
  expect(getSent('bankAccount/validate')).toEqual([
    {
      specId: '7301040-41',
      paymentPersonId: 1,
      bankName: 'Bank Merapi',
      bankAccountNumber: '7788123',
    },
    expect.objectContaining({ paymentPersonId: 2, bankAccountHolderName: 'Budi S.' }),
  ]);
  // The box is hidden once the bank was asked too often, but was ticked when the account was entered.
  expect(getSent('bankAccount/confirm').map(({ isSaved }) => isSaved)).toEqual([true, true, false]);
  screen.getByText('SARI WULANDARI');
  screen.getByText('BUDI S.');

  await press('Submit Claim');
  screen.getByText('Something went wrong, please try again!');
  // Nothing is entered again before the next press, so the accounts must have outlived the
  // failure.
  exceptions['claim/submit'] = undefined;
  await press('Submit Claim');
  screen.getByText('Claim ID 440131');
  await press('Check Your Claims');
  screen.getByText('My insurance 1');
});

test('a saved account is taken at once, unless the password was wrong', async () => {
  // Replaces the native authentication with one that reports a failure.
  host.modules.QVNAuthorization.handleMFA = async () => 'FAILED';
  openPayment('', undefined, LOST_BAGGAGE);
  await press('Sari Wulandari');
  await screen.findByText('Bank Nusa');
  // Nothing is chosen yet, so this press only brings up a message.
  await press('Save');
  screen.getByText('Please choose a bank account!');
  await press('Bank Nusa');
  await press('Save');
  screen.getByText('Failed to authenticate');
  await press('Save');
  await screen.findByText('Submit Claim');
  screen.getByText('7120 0455 18');
  // The account picked for the person has to survive a reload of the page's data.
  await loadAnew();
  await screen.findByText('7120 0455 18');
});

test('a deleted account leaves the list, a guest sees none, and what was typed stays', async () => {
  const exceptions: Record<string, number> = {};
  openPayment('', exceptions, LOST_BAGGAGE);
  await press('Sari Wulandari');
  await press('New Bank Account');
  type('Account Number', '7788123');
  // The button's label goes on with the account number, hence a pattern in place of the full text.
  // This press opens the question, and the next "Delete Now" confirms it.
  fireEvent.press(screen.getByLabelText(/Delete Now, Bank Nusa/));
  await pass();
  await press('Delete Now');
  screen.getByText('The account was deleted');
  expect(screen.queryByText('Bank Nusa')).toBeNull();
  // From here the saved accounts are refused, as happens to someone who is no longer logged in.
  exceptions['bankAccount/fetch'] = 400;
  await loadAnew();
  await screen.findByText('Retry');
  expect(screen.queryByText('Bank Samudra')).toBeNull();
  // The list has given way to "Retry", but the form below stayed mounted and kept its text.
  screen.getByDisplayValue('7788123');
});

// Each row holds a type, the fields of its answer and the expected words. The rows with an empty
// result cover a phone number with just its country code, a text without an answer, and a type
// that has no description even though a field is filled.
test.each([
  ['DATE', { dateAnswer: { year: 2024, month: 3, day: 5 } }, '5 Mar 2024'],
  ['TIME', { timeAnswer: { hour: 9, minute: 5 } }, '09:05'],
  [
    'DATE_TIME',
    {
      dateTimeAnswer: {
        monthDayYear: { year: 2024, month: 3, day: 5 },
        hourMinute: { hour: 21, minute: 0 },
      },
    },
    '5 Mar 2024, 21:00',
  ],
  [
    'CHECKBOX',
    {
      checkboxAnswer: [
        { label: 'A', value: 1 },
        { label: 'B', value: 2 },
      ],
    },
    'A, B',
  ],
  ['FILE', { fileAnswer: [{ path: 'claims/1/a.jpg' }, { path: 'b.jpg' }] }, 'a.jpg, b.jpg'],
  ['PHONENUMBER', { phoneNumberAnswer: { countryCode: '+62', phoneNumber: '812' } }, '+62812'],
  ['PHONENUMBER', { phoneNumberAnswer: { countryCode: '+62' } }, ''],
  ['TEXT', {}, ''],
  ['LABEL', { inputFieldAnswer: 'Not shown' }, ''],
] as const)('the answer to a question of type %s in words', (type, answer, words) => {
  // The cast is needed because the rows are loose pieces of an answer that the compiler would not
  // accept as a whole one.
  expect(getValueDisplay('it', [{ id: 'it', type, ...answer } as never])).toBe(words);
});
