import { setPlatform } from '@host/testing/host';
import Geolocation from '@react-native-community/geolocation';
// biome-ignore lint/correctness/useReactNativePlatformComponents: answers in place of an Android phone.
import { PermissionsAndroid } from 'react-native';
import { deviceLocation } from './deviceLocation';

jest.mock('@react-native-community/geolocation', () => ({
  requestAuthorization: jest.fn((answer) => answer()),
  getCurrentPosition: jest.fn(),
}));

const here = { latitude: -6.2, longitude: 106.8 };
const find = jest.mocked(Geolocation.getCurrentPosition);
const answer = (permission: string) =>
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(permission as 'granted');

beforeEach(() => {
  jest.useFakeTimers();
  find.mockReset();
  find.mockImplementation((tell) => tell({ coords: here } as never));
});
afterEach(() => jest.useRealTimers());

test.each`
  os           | permission   | place   | enableHighAccuracy
  ${'android'} | ${'granted'} | ${here} | ${false}
  ${'android'} | ${'denied'}  | ${null} | ${undefined}
  ${'ios'}     | ${''}        | ${here} | ${true}
`('$os with the answer "$permission" gives $place', async ({ os, permission, place, ...rest }) => {
  setPlatform(os);
  answer(permission);
  expect(await deviceLocation.getLocation()).toEqual(place);
  expect(find.mock.calls[0]?.[2]?.enableHighAccuracy).toBe(rest.enableHighAccuracy);
});

test('a phone that never finds its place is given up, one that fails too', async () => {
  setPlatform('android');
  answer('granted');
  find.mockImplementation(() => {});
  const search = deviceLocation.getLocation();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await search).toBeNull();
  find.mockImplementation(() => {
    throw new Error('The application has no such module');
  });
  expect(await deviceLocation.getLocation()).toBeNull();
});
