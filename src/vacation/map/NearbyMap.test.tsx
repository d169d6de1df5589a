import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host, setPlatform } from '@host/testing/host';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { View, type ViewProps } from 'react-native';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';

beforeEach(() => vacationQueryClient.clear());

const mockMap = {
  View,
  animateToRegion: jest.fn(),
  fitToCoordinates: jest.fn(),
};
type MapProps = ViewProps & { ref: RefObject<object>; onMapReady: () => void };
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default({ ref, onMapReady, ...props }: MapProps) {
    ref.current = mockMap;
    return <mockMap.View ref={onMapReady} {...props} />;
  },
  Marker: (props: ViewProps) => <mockMap.View {...props} />,
}));
jest.mock('@/platform/useIsSeen', () => ({ useIsSeen: () => true }));
const mockGeolocation = {
  requestAuthorization: (answer: () => void) => answer(),
  getCurrentPosition: jest.fn((_: (position: object) => void, fail: () => void) => fail()),
};
jest.mock('@react-native-community/geolocation', () => mockGeolocation);

const openMap = (
  exceptions: Record<string, number | undefined> = {},
  query = '?loc=-8.65,115.13',
) => {
  const sent = answerFromSamples('', exceptions);
  render(<VacationRoot rootTag={1} deepLink={`quorvanta://destination/map${query}`} />);
  const getPages = () =>
    sent.filter(({ path }) => path.endsWith('/nearby')).map(({ body }) => body.currentPage);
  return { exceptions, getPages };
};
const step = (way: 'Next' | 'Previous') => fireEvent.press(screen.getByLabelText(way));
const getEvent = (name: string) =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && event.table === `vacation_${name}` ? [event.properties] : [],
  );

test('whoever the visitor is, a place opens, and map, card and header name the same one', async () => {
  setPlatform('ios', { loggedIn: false });
  const { getPages } = openMap({ whoami: 500 });
  await screen.findByText('1 of 25 places nearby');
  step('Previous');
  await screen.findAllByText('Padma Inn');
  step('Next');
  step('Next');
  expect(getPages()).toEqual([1, 3]);
  fireEvent.press(screen.getByLabelText('Kayu Beach Resort'));
  screen.getByText('4 of 25 places nearby');
  expect(screen.getAllByText('Kayu Beach Resort')).toHaveLength(3);
  const { latitude, longitude } = mockMap.animateToRegion.mock.lastCall[0];

  fireEvent.press(screen.getByText('See Hotel'));
  expect(callsTo('QVNDeeplink', 'openURL')[0][0]).toMatch('quorvanta://hotel/detail/3003?');
  await waitFor(() => expect(getEvent('click_item')).toHaveLength(1));
  expect(getEvent('click_item')[0]).toMatchObject({
    profileId: '',
    sessionId: '',
    itemNumber: '4/25',
    itemLocation: `${latitude.toFixed(6)}, ${longitude.toFixed(6)}`,
  });
});

test('a page of places that failed can be asked for again, and a category may have none', async () => {
  const { exceptions } = openMap();
  await screen.findByText('1 of 25 places nearby');
  exceptions.nearby = 400;
  step('Previous');
  fireEvent.press(await screen.findByText('Try Again'), { nativeEvent: {} });
  await screen.findByText('Try Again');
  exceptions.nearby = undefined;
  fireEvent.press(screen.getByText('Try Again'), { nativeEvent: {} });
  await screen.findByText('25 of 25 places nearby');
  await screen.findAllByText('Padma Inn');

  fireEvent.press(screen.getByText('Spas'));
  await screen.findByText('Not found');
  expect(screen.queryByText('Padma Inn')).toBeNull();
  fireEvent.press(screen.getByText('Things to do'));
  await screen.findByText('1 of 3 places nearby');
  await waitFor(() => expect(getEvent('click_product_name')).toHaveLength(1));
});

test('a phone that the host could not place is asked itself', async () => {
  setPlatform('ios');
  const location = { latitude: null, longitude: null };
  Object.assign(host.modules.QVNDeviceInfo, { location });
  openMap({}, '');
  mockGeolocation.getCurrentPosition.mockImplementationOnce((tell) =>
    tell({ coords: { latitude: -8.65, longitude: 115.13 } }),
  );
  fireEvent.press(await screen.findByText('Try Again'), { nativeEvent: {} });
  await screen.findByText('1 of 25 places nearby');
});
