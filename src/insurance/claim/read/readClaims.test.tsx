import { eventsOf } from '@host/testing/eventsOf';
import { setPlatform } from '@host/testing/host';
import { openInsuranceScreen } from '@host/testing/openInsuranceScreen';
import Clipboard from '@react-native-clipboard/clipboard';
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { claimScreens } from '@/insurance/claim/screens';
import {
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CLAIM_FORM,
} from '@/insurance/root/insuranceRouteNames';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { RouteData } from '@/shared/navigation/types';
import { InsuranceClaimBenefitDetail } from './benefit/InsuranceClaimBenefitDetail';
import { InsuranceClaimSelectPolicy } from './choose/InsuranceClaimSelectPolicy';
import { InsuranceClaimDetail } from './detail/InsuranceClaimDetail';
import { InsuranceClaimHistory } from './history/InsuranceClaimHistory';

jest.mock('@react-native-clipboard/clipboard', () => ({ setString: jest.fn() }));

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 20, 9) }));
afterEach(() => jest.useRealTimers());

let opened: Partial<RouteData>;
function NextScreen({ navigation }: NavigationProps) {
  opened = navigation.state;
  return null;
}

const screens = {
  ...claimScreens,
  [ROUTE_INSURANCE_CLAIM_FORM]: NextScreen,
  [ROUTE_INSURANCE_CERTIFICATE]: NextScreen,
};

const pass = () => act(async () => jest.advanceTimersByTime(1000));

async function press(text: string | RegExp, position = 0) {
  const found = await screen.findAllByText(text);
  fireEvent.press(found.at(position) ?? found[0]);
  await pass();
}

test('a policy leads to its benefits, and a benefit to its details or the claim', async () => {
  const { getSent } = openInsuranceScreen(InsuranceClaimSelectPolicy, { screens });
  await press('Travel Full');
  const policy = { policyId: '7301040', insuranceBookingItemId: 60075 };
  expect(getSent('selectBenefit')).toEqual([policy]);
  await screen.findByText('Policy ID 7301040');

  const details = await screen.findByRole('button', {
    name: 'See Details, A flight that left late',
  });
  fireEvent.press(details);
  fireEvent.press(details);
  await pass();
  expect(getSent('benefitDetail')).toEqual([{ ...policy, insurancePlanBenefitId: 41 }]);
  fireEvent.press(screen.getByLabelText('Back'));
  await pass();

  await press('Choose', 1);
  expect(opened).toMatchObject({
    routeName: ROUTE_INSURANCE_CLAIM_FORM,
    params: { ...policy, productName: 'Travel Full', insurancePlanBenefitId: 42 },
  });
  const about = { policy_id: '7301040' };
  expect(eventsOf('INSURANCE_CLAIM_SELECT_BENEFIT_PAGE')).toEqual([
    ['page', about],
    ['see_benefit_detail_button', { ...about, benefit_name: 'A flight that left late' }],
    ['choose_benefit_button', { ...about, benefit_name: 'Lost baggage' }],
  ]);
});

test.each([
  { benefit: 41, shown: ['Continue'] },
  { benefit: 43, shown: ['How to Claim', 'Claim Form'] },
  {
    benefit: 43,
    exception: { isClaimable: false, howToClaim: 'Write a letter.' },
    shown: ['How to Claim'],
  },
  { benefit: 43, isDisplayOnly: true, shown: ['How to Claim'] },
])(
  'the details of a benefit lead on as far as they can: $shown, $isDisplayOnly',
  async (situation) => {
    const { benefit, exception, isDisplayOnly, shown } = situation;
    openInsuranceScreen(InsuranceClaimBenefitDetail, {
      params: { insurancePlanBenefitId: benefit, isDisplayOnly },
      exceptions: { benefitDetail: exception },
    });
    await screen.findByText(shown[0]);
    await pass();
    const parts = ['How to Claim', 'Continue', 'Claim Form'];
    expect(parts.filter((part) => screen.queryByText(part))).toEqual(shown);
    screen.unmount();
    await pass();
    const events = eventsOf('INSURANCE_CLAIM_BENEFIT_DETAIL_UNCLAIMABLE_PAGE');
    expect(events.map(([category]) => category)).toEqual(
      isDisplayOnly ? [] : ['page', 'back_button'],
    );
  },
);

test.each([
  ['0440127', 'Claim ID 440127'],
  ['12345678901234567890', 'Claim ID 12345678901234567890'],
  ['latest', 'Claim Information'],
  [undefined, 'Claim Information'],
])('a claim opened as %s is headed "%s"', async (insuranceClaimId, subtitle) => {
  openInsuranceScreen(InsuranceClaimDetail, { params: { insuranceClaimId } });
  await screen.findByText(subtitle);
});

test('a claim shows what was told, its steps and its policy', async () => {
  const { getSent } = openInsuranceScreen(InsuranceClaimDetail, {
    params: { insuranceClaimId: '0439865' },
    screens,
  });
  await screen.findByText('A cancelled stay');
  fireEvent.press(screen.getByLabelText('ZDV-STY-0041880'));
  await screen.findByText('Claim ID has been copied to clipboard');
  expect(Clipboard.setString).toHaveBeenCalledWith('ZDV-STY-0041880');

  expect(screen.queryByText('Budi Santoso')).toBeNull();
  await press('Read More');
  screen.getByText('Budi Santoso');

  await press('SEE PROGRESS');
  expect(getSent('myClaim/status')).toEqual([{ insuranceClaimId: '0439865' }]);
  await screen.findByText('Paid');
  expect(screen.getAllByTestId('connector')).toHaveLength(2);
  fireEvent.press(screen.getByLabelText('Back'));
  await pass();

  await press('Stay Plus');
  expect(opened).toMatchObject({
    routeName: ROUTE_INSURANCE_CERTIFICATE,
    params: { insuranceBookingItemId: 60076 },
  });
});

test('a claim that was just sent waits for the number of the insurer', async () => {
  openInsuranceScreen(InsuranceClaimDetail, { params: { insuranceClaimId: 440131 } });
  await screen.findByText('Generating...');
  screen.getByText('Please check back in a few minutes');
});

test('the history follows the filter once it is applied', async () => {
  setPlatform('android');
  jest
    .spyOn(DateTimePickerAndroid, 'open')
    .mockImplementation(({ onValueChange }) =>
      onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, new Date(2026, 4, 5)),
    );
  const { getSent } = openInsuranceScreen(InsuranceClaimHistory, { screens });
  await screen.findByText('Under way');
  const today = { year: 2027, month: 1, day: 20 };
  const past180Days = { startDate: { year: 2026, month: 7, day: 24 }, endDate: today };

  const choose = async () => {
    await press('Filter');
    await press('Other Date');
    fireEvent.press(screen.getByRole('button', { name: /^From/ }));
    await pass();
  };
  await choose();
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  await pass();
  screen.getByText('Last 180 days');

  await choose();
  await press('Filter', -1);
  await screen.findByText('05 May 2026 - 20 Jan 2027');
  await screen.findByText('Declined');

  await press('Filter');
  await press('Reset');
  await press('Filter', -1);
  screen.getByText('Last 180 days');
  expect(getSent('history/fetch')).toEqual([
    past180Days,
    { startDate: { year: 2026, month: 5, day: 5 }, endDate: today },
    past180Days,
  ]);
});

test('whoever came from a certificate goes back to it', async () => {
  setPlatform('android');
  const policy = { provider: 'zidov', insuranceBookingItemId: '60075' };
  openInsuranceScreen(InsuranceClaimHistory, { params: policy, screens });
  await screen.findByText('Under way');
  screen.getByText('Claim History');
  fireEvent.press(screen.getByLabelText('Back'));
  await pass();
  expect(opened).toMatchObject({ routeName: ROUTE_INSURANCE_CERTIFICATE, params: policy });
});
