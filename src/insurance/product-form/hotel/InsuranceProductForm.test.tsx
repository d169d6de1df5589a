import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { holdAnswers } from '@host/testing/standInRequests';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';
import { queryClient } from '@/shared/queries/queryClient';

const search = { destinationCountry: 'JP', checkInDate: { year: 2024, month: 3, day: 5 } };

const field = (id: string, componentName: string, more = {}) => ({
  id,
  componentName,
  type: 'FIELD',
  label: id,
  ...more,
});

const open = (exceptions: object, productType = 'HOTEL') => {
  const children = [
    field('destinationCountry', 'InputField', { validations: [{ type: 'required' }] }),
    field('checkInDate', 'DateField', { defaultValue: search.checkInDate }),
  ];
  const productForm = {
    productType,
    productForm: [{ id: 'hotelForm', componentName: 'SimpleForm', type: 'FORM', children }],
  };
  const sent = answerFromSamples('', { productForm, ...exceptions });
  render(<InsuranceRoot rootTag={1} deepLink="quorvanta://insurance/form/hotel" />);
  return sent;
};

const searchFor = async (country: string) => {
  fireEvent.changeText(await screen.findByLabelText('destinationCountry'), country);
  fireEvent.press(screen.getByText('Search'));
};

beforeEach(() => {
  jest.useFakeTimers();
  queryClient.clear();
});
afterEach(() => jest.useRealTimers());

const getEvents = () => host.events.map((event) => ('properties' in event ? event.properties : {}));

test.each([
  [{ status: 'VALID' }, 'Insurance/InsurancePlanList'],
  [{ status: 'VALID', skipPlanList: true }, 'Insurance/InsurancePlanDetail'],
])('the answer %j opens %s with what was searched for', async (submitForm, page) => {
  const sent = open({ submitForm });
  await searchFor('');
  await screen.findByText('Please fill this required field');
  await searchFor('JP');
  await waitFor(() => expect(getEvents().map((event) => event.page)).toContain(page));
  expect(sent.filter(({ path }) => path === '/v2/submitForm')).toEqual([
    { path: '/v2/submitForm', body: { productType: 'HOTEL', insuranceSpecHotel: search } },
  ]);
  await waitFor(() =>
    expect(getEvents().map(({ hotelSearch }) => hotelSearch)).toContain(
      JSON.stringify({ destination: 'JP', checkInDate: new Date(2024, 2, 5).getTime() }),
    ),
  );
});

test.each([
  [{ status: 'INVALID', errorMessage: 'No cover in Japan' }, 'No cover in Japan'],
  [{ status: 'INVALID' }, 'Something went wrong, please try again!'],
  [500, 'Something went wrong, please try again!'],
])('the answer %j is told as "%s"', async (submitForm, message) => {
  open({ submitForm });
  await searchFor('JP');
  await screen.findByText(message);
  expect(screen.getByDisplayValue('JP')).toBeTruthy();
});

test('only for a hotel the search says more than the product', async () => {
  const sent = open({}, 'HEALTH');
  await searchFor('JP');
  const body = { productType: 'HEALTH' };
  await waitFor(() => expect(sent).toContainEqual({ path: '/v2/submitForm', body }));
});

test.each([{}, { productForm: [] }])('the answer %j is no form', async (productForm) => {
  open({ productForm });
  await screen.findByText('Try Again');
  expect(screen.queryByText('Search')).toBeNull();
});

test('without its banner the form stays in place', async () => {
  const sent = open({ getPage: 500 });
  await screen.findByText('Search');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Search')).toBeTruthy();
  expect(sent.filter(({ path }) => path === '/v2/getPage')).toHaveLength(1);
});

test('a banner that never comes holds the form back for three seconds', async () => {
  open({});
  holdAnswers(({ url }) => url.endsWith('/getPage'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  await act(() => jest.advanceTimersByTimeAsync(2500));
  expect(screen.queryByText('Search')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Search')).toBeTruthy();
});
