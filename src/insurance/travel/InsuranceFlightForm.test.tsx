import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';
import { fitEnd, getTripLimits } from './trip/tripLimits';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 2, 15, 23, 30) }));
afterEach(() => jest.useRealTimers());

const day = (month: number, date: number, hour = 0) => new Date(2027, month - 1, date, hour);

const forms = {
  singleTrip: {
    international: { maxCoverageDurationDays: 180, maxNumOfInsured: 4 },
    domestic: { maxDepartureDate: { year: 2027, month: 5, day: 1 }, maxCoverageDurationDays: 3 },
  },
  annualTrip: { maxNumOfInsured: 2 },
};

test.each([
  ['FLIGHT_SINGLE_TRIP', 'INTERNATIONAL', { daysToEnd: 179, mostTravelers: 4 }],
  ['FLIGHT_SINGLE_TRIP', 'DOMESTIC', { daysToEnd: 2, mostTravelers: 7, latestStart: day(5, 1) }],
  ['FLIGHT_SINGLE_TRIP', undefined, { daysToEnd: 29, mostTravelers: 7 }],
  ['FLIGHT_ANNUAL', undefined, { mostTravelers: 2 }],
] as const)('the limits of %s to %s are %j', (type, area, limits) => {
  const monthAhead = new Date(2027, 3, 14, 23, 30);
  expect(getTripLimits(forms, { type, area })).toMatchObject({
    latestStart: monthAhead,
    ...limits,
  });
});

test.each([
  ['the day of the start, begun earlier', 'FLIGHT_SINGLE_TRIP', day(3, 15), day(3, 15)],
  ['the last day within reach', 'FLIGHT_SINGLE_TRIP', day(3, 17, 23), day(3, 17, 23)],
  ['a day out of reach', 'FLIGHT_SINGLE_TRIP', day(3, 18), undefined],
  ['a day before the start', 'FLIGHT_SINGLE_TRIP', day(3, 14, 23), undefined],
  ['the end of a year', 'FLIGHT_ANNUAL', undefined, new Date(2028, 2, 15, 9)],
] as const)('a new start goes with %s', (_, type, end, kept) => {
  expect(fitEnd(day(3, 15, 9), end, type, 2)).toEqual(kept);
});

const open = (path: string, exceptions = {}, customer = '') => {
  const sent = answerFromSamples(customer, exceptions);
  render(<InsuranceRoot rootTag={1} deepLink={`quorvanta://insurance/travel${path}`} />);
  return (end: string) => sent.filter((request) => request.path.endsWith(end));
};

const search = async () => {
  await screen.findByText('Search Plans');
  fireEvent.press(screen.getByText('Search Plans'));
};

const getEvents = () => host.events.map((event) => ('properties' in event ? event.properties : {}));

test('a link to annual trips can be searched at once', async () => {
  const getSent = open('?type=FLIGHT_ANNUAL');
  await search();
  await waitFor(() =>
    expect(getEvents().map(({ page }) => page)).toContain('Insurance/InsuranceFlightPlanList'),
  );
  expect(getSent('submitForm')).toMatchObject([
    {
      body: {
        productSubType: 'FLIGHT_ANNUAL',
        insuranceSpecFlight: {
          isInternational: true,
          departureDate: { year: 2027, month: 3, day: 15 },
          returnDate: { year: 2028, month: 3, day: 15 },
        },
      },
    },
  ]);
});

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const tick = (country: string) => fireEvent.press(screen.getByRole('checkbox', { name: country }));

const chooseEnd = async (date: string) => {
  fireEvent.press(screen.getByRole('button', { name: /^Coverage End Date/ }));
  fireEvent.press((await screen.findAllByText(date))[0]);
  fireEvent.press(screen.getByText('Submit'));
  await waitFor(() => expect(screen.queryByText('Submit')).toBeNull());
};

test('up to five countries are chosen, and a trip at home leaves them out', async () => {
  const getSent = open('/JP');
  await press('Add a country');
  await screen.findByText('Albania');
  for (const country of ['Albania', 'Algeria', 'Angola', 'Anguilla', 'Andorra']) tick(country);
  await screen.findByText('You have selected the maximum number of 5 countries');
  tick('Algeria');
  fireEvent.press(screen.getByText('Done'));
  await waitFor(() => expect(screen.queryByText('Done')).toBeNull());
  fireEvent.press(screen.getByLabelText('Remove Angola'));

  await search();
  expect(await screen.findAllByText('Please fill this required field')).toHaveLength(2);
  await press('Origin Country');
  await press('Malaysia');
  await waitFor(() => expect(screen.queryByText('Singapore')).toBeNull());
  await chooseEnd('20');
  await search();
  await waitFor(() => expect(getSent('insurancePlanCurated')).toHaveLength(1));

  fireEvent.press(screen.getByLabelText('Back'));
  await press('Domestic');
  await search();
  await waitFor(() => expect(getSent('submitForm')).toHaveLength(2));
  expect(getSent('submitForm').map(({ body }) => body.insuranceSpecFlight)).toMatchObject([
    { originCountry: 'MY', destinationCountries: ['JP', 'AL', 'AI'], isInternational: true },
    { isInternational: false, returnDate: { day: 20 } },
  ]);
  expect(getSent('submitForm')[1].body.insuranceSpecFlight).not.toHaveProperty('originCountry');
});

test.each([
  [{ status: 'ERROR', message: 'Called already' }, 'Called already', 0],
  [500, 'Something went wrong, please try again!', 0],
  [{ status: 'SUCCESS' }, 'Fully booked', 1],
])('the lead’s answer %j is followed by "%s"', async (telemarketingLead, message, searches) => {
  const getSent = open('?type=DOMESTIC', {
    telemarketingLead,
    submitForm: { status: 'INVALID', errorMessage: 'Fully booked' },
  });
  fireEvent.press(await screen.findByRole('checkbox', { name: /^I want to receive/ }));
  await chooseEnd('20');
  await search();
  expect(await screen.findAllByText('Please fill this required field')).not.toHaveLength(0);
  fireEvent.changeText(screen.getByLabelText('Full Name'), 'Sari Dewi');
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '81234567890');
  await search();
  await screen.findByText(message);
  expect(getSent('telemarketingLead')).toHaveLength(1);
  expect(getSent('submitForm')).toHaveLength(searches);
});
