import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host, setPlatform } from '@host/testing/host';
import { openInsuranceScreen } from '@host/testing/openInsuranceScreen';
import NativePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';
import { ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { getText } from '@/localisation/i18nFacade';
import { InsuranceTermLifeForm } from './life/InsuranceTermLifeForm';
import { InsuranceTermLifePlanList } from './sum-insured/sumInsuredLists';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 2, 3, 12) }));
afterEach(() => jest.useRealTimers());

interface Opening {
  customer?: string;
  exceptions?: Parameters<typeof answerFromSamples>[1];
}

function open(link: string, { customer, exceptions }: Opening = {}) {
  const sent = answerFromSamples(customer, exceptions);
  render(<InsuranceRoot rootTag={1} deepLink={`quorvanta://insurance/${link}`} />);
  return (end: string) => sent.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);
}

const press = async (text: string | RegExp) => {
  const found = await screen.findByText(text);
  await act(async () => fireEvent.press(found));
};

async function pickBirthday(label: string | RegExp) {
  await press(label);
  const picker = await waitFor(() => screen.UNSAFE_getByType(NativePicker));
  act(() => picker.props.onValueChange({}, new Date(1990, 3, 2, 14, 30)));
  await press(getText('insurance_done_label_tray_date'));
}

async function choose(field: string, option: string) {
  await press(field);
  await press(option);
  const save = getText('ins_form_tray_primary_button_text');
  await press(save);
  await waitFor(() => expect(screen.queryByText(save)).toBeNull());
}

const birthday = { year: 1990, month: 4, day: 2 };

test('each health insurance leads to its own form, and one without a form is left out', async () => {
  const products = ['LIFE', 'HEALTH_CANCER', 'HEALTH'].map((productType) => ({
    productType,
    productName: `The ${productType}`,
  }));
  open('health', { exceptions: { preSearch: { products } } });
  await screen.findByText('The HEALTH');
  expect(screen.queryByText('The LIFE')).toBeNull();
  fireEvent.press(screen.getAllByText('Select')[1]);
  await screen.findByText('Daily Cash Benefit');
});

test('a life is searched with its period whole, and a refusal leaves the form as it was', async () => {
  const exceptions: Opening['exceptions'] = { submitForm: { status: 'INVALID', errorMessage: '' } };
  const getSent = open('life', { exceptions });
  await press('Search Plans');
  await screen.findByText('Coverage period required');
  screen.getByText('Please fill in your Date of Birth');

  await choose('Coverage Period', '5 Years');
  await pickBirthday('Date of Birth');
  await press('Search Plans');
  await screen.findByText('Something went wrong, please try again!');
  exceptions.submitForm = undefined;
  await waitFor(() => expect(screen.queryByText(/currently/)).toBeNull());
  await press('Search Plans');
  await screen.findByText('Life Basic');
  const period = { coverageDuration: 5, coveragePeriod: 'YEAR', coveragePeriodLabel: 'Years' };
  const search = {
    productType: 'LIFE',
    insuranceSpecLife: { birthDate: birthday, coverageSelected: period },
  };
  expect(getSent('submitForm')).toEqual([search, search]);
});

const cash = (amount: number, currency = 'IDR') => ({
  dateOfBirth: birthday,
  dailyCashBenefit: { amount, currency },
});

test('cash for a day in hospital is searched as it was typed last, once its customer is healthy', async () => {
  const getSent = open('health/HOSPITAL_CASH_PLAN');
  await press('Search Plans');
  await screen.findByText('Please fill this required field');
  await pickBirthday('Date of Birth');
  await press('Search Plans');
  await screen.findByText(/Please check on the terms/);
  expect(getSent('submitForm')).toEqual([]);

  fireEvent.press(screen.getByRole('checkbox'));
  const amount = () => screen.getByTestId('ins_health_hcp_dcb_input_field');
  fireEvent(amount(), 'focus');
  fireEvent.changeText(amount(), '730000');
  await press('Search Plans');
  await screen.findByText('Hospital Cash Long');
  expect(getSent('submitForm')).toEqual([
    { productType: 'HEALTH', insuranceSpecHealth: cash(750_000) },
  ]);

  await press('CHANGE');
  await screen.findByTestId('ins_health_hcp_dcb_input_field');
  fireEvent(amount(), 'focus');
  fireEvent.changeText(amount(), '1200000');
  await press('Search Plans');
  await screen.findByText(/1,200,000 for each day/);
  await press('CHANGE');
  await press('Search Plans');
  await waitFor(() => expect(getSent('insurancePlanCurated')).toHaveLength(3));
  const searched = getSent('insurancePlanCurated').map(
    ({ insuranceProductSpec }) => insuranceProductSpec,
  );
  expect(searched).toEqual(
    [750_000, 1_200_000, 1_200_000].map((sum) => ({
      productType: 'HEALTH',
      insuranceSpecHealth: cash(sum),
    })),
  );
});

test.each([
  { link: 'IDR/730000', currency: 'IDR', amount: 'Rp\u00a0750.000' },
  { link: 'sgd/9000', currency: 'SGD', amount: 'S$\u00a02,000' },
  { link: 'IDR/much', amount: 'Rp\u00a0500.000' },
  { link: 'RUPIAH/700000', amount: 'Rp\u00a0500.000' },
])('the link health/$link begins with $amount', async ({ link, currency, amount }) => {
  const getSent = open(`health/${link}`);
  await screen.findByDisplayValue(amount);
  expect(callsTo('QVNUserProvider', 'setCurrency')).toEqual(currency ? [[currency]] : []);
  expect(getSent('productFormV2')).toEqual([
    { productType: 'HEALTH', currency: currency ?? 'IDR' },
  ]);
});

async function fillCancerForm() {
  await choose('Who is to be insured?', 'Me');
  await choose('Do they smoke?', 'No');
  await pickBirthday('Date of Birth of the Insured Person');
}

test('against cancer, search and call go together, and a refused call keeps the answers', async () => {
  const exceptions: Opening['exceptions'] = { telemarketingLead: { status: 'PENDING' } };
  const getSent = open('health/CANCER_PLAN', { exceptions });
  await fillCancerForm();
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('Search Plans');
  await screen.findAllByText('Please fill this required field');
  expect(getSent('submitProductForm')).toEqual([]);

  fireEvent.changeText(screen.getByLabelText('Full Name'), 'Ayu Lestari');
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '8123456789');
  const failure = 'Something went wrong, please try again!';
  // Neither taken nor refused: nothing is said.
  await press('Search Plans');
  await waitFor(() => expect(screen.queryByText(/currently/)).toBeNull());
  expect(screen.queryByText(failure)).toBeNull();

  exceptions.telemarketingLead = { status: 'ERROR' };
  await press('Search Plans');
  await screen.findByText(failure);
  await waitFor(() => expect(screen.queryByText(/currently/)).toBeNull());

  // Who no longer wants a call isn't called.
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Search Plans');
  await screen.findByText('Cancer Protection 100');
  expect(getSent('telemarketingLead')).toHaveLength(2);
  expect(getSent('submitProductForm')).toHaveLength(3);
});

test.each([
  ['CANCER_PLAN', 'ins_cancer_form_submit_button_text'],
  ['HEALTH_VENARO_TEKAL', 'ins_continue'],
])('health/%s offers no call where that has a page of its own', async (product, button) => {
  const show = { enabled: true, properties: { 'show-page': 'true' } };
  jest.spyOn(host.modules.QVNFeatureControl, 'getFeature').mockResolvedValue(show);
  open(`health/${product}`);
  await screen.findByTestId(button);
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('cancer care is offered in Vietnamese alone, after a message and perhaps a log-in', async () => {
  open('cancercare');
  await press('Change Language');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://settings']]);
  screen.unmount();

  setPlatform('ios', { language: 'vi' });
  const getSent = open('cancercare', { customer: 'login-first' });
  await choose('Giới tính', 'Nữ');
  await pickBirthday(/^Ngày sinh/);
  await press('Tìm gói bảo hiểm');
  await screen.findByText(/chưa từng được chẩn đoán/);
  expect(getSent('submitProductForm')).toEqual([]);
  await press('Tôi xác nhận');
  await screen.findByText('Vui lòng đăng nhập');
  expect(screen.queryByText('Tôi xác nhận')).toBeNull();
  expect(getSent('submitProductForm')).toHaveLength(1);
  await press('OK');
  // An iPhone would close it in the place of the window that is leaving.
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toEqual([]);
  await waitFor(() => expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toHaveLength(1));
});

test('two presses send one search, whose occupation sets the price', async () => {
  const { getSent } = openInsuranceScreen(InsuranceTermLifeForm, {
    screens: { [ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST]: InsuranceTermLifePlanList },
  });
  await choose('Occupation', 'Driving for a living');
  await pickBirthday('Date of Birth');
  const search = screen.getByText('Search Plans');
  fireEvent.press(search);
  fireEvent.press(search);
  await screen.findByText('Rencana Aksi');
  expect(getSent('submitProductForm')).toHaveLength(1);
  expect(getSent('insurancePlanCuratedV2')).toMatchObject([
    {
      insuranceProductSpec: {
        insuranceSpecTermLife: { dateOfBirth: birthday, termLifeOccupation: 'DRIVER' },
      },
    },
  ]);
});
