import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';

beforeEach(() => vacationQueryClient.clear());

jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: () => null,
  Marker: () => null,
}));
jest.mock('@react-native-community/geolocation', () => ({
  requestAuthorization: (answer: () => void) => answer(),
  getCurrentPosition: (_: unknown, fail: () => void) => fail(),
}));

const open = (path: string, exceptions: Record<string, number | undefined> = {}) => {
  const sent = answerFromSamples('', exceptions);
  render(<VacationRoot rootTag={1} deepLink={`quorvanta://destination/${path}`} />);
  return { exceptions, sent };
};
const getVisits = () =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && event.table === 'vacation_visit'
      ? (event.properties.landmarkName ?? [])
      : [],
  );

test('a sight leads to similar ones, each with a page of its own', async () => {
  const { exceptions, sent } = open('landmark/tanah-lot/200', { morePlaces: 400 });
  fireEvent.press(await screen.findByText('Temple'));
  const retry = await screen.findByText('Try Again');
  exceptions.morePlaces = undefined;
  fireEvent.press(retry, { nativeEvent: {} });
  fireEvent.press(await screen.findByText('Uluwatu Temple'));
  await waitFor(() => expect(getVisits()).toEqual(['Tanah Lot Temple', 'Uluwatu Temple']));
  expect(
    sent.filter(({ path }) => path.endsWith('/landmarkVD')).map(({ body }) => body.landmarkId),
  ).toEqual(['200', '201']);
});

test('the header follows a title that comes in another language', async () => {
  open('landmark/tanah-lot/200');
  await screen.findByText('Temple');
  act(() =>
    vacationQueryClient.setQueriesData<{ pageData: object }>(
      { queryKey: ['vacation/landmark'] },
      (kept) => kept && { ...kept, pageData: { ...kept.pageData, title: 'Pura Tanah Lot' } },
    ),
  );
  await screen.findByText('Pura Tanah Lot');
});

test('a page that failed is no missing guide', async () => {
  const { exceptions, sent } = open('geo/atlantis/999', { landingPageVD: 400 });
  const retry = await screen.findByText('Try Again');
  expect(screen.queryByText(/love to go with you/)).toBeNull();
  exceptions.landingPageVD = undefined;
  fireEvent.press(retry, { nativeEvent: {} });
  await screen.findByText(/love to go with you/);
  expect(sent.at(-1)?.body).toMatchObject({ currency: 'IDR', userLocation: null });
});
