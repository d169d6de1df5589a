import { setPlatform } from '@host/testing/host';
import { Linking, NativeModules } from 'react-native';
import { permissionHandler } from './permissionHandler';

test.each`
  kind          | answer               | called
  ${'CAMERA'}   | ${'granted'}         | ${['onGetResult', 'granted']}
  ${'CAMERA'}   | ${'denied'}          | ${['onGetResult', 'denied']}
  ${'CAMERA'}   | ${'never_ask_again'} | ${['onGetResult', 'neverAskAgain']}
  ${'CAMERA'}   | ${'limited'}         | ${['onGetResult']}
  ${'CAMERA'}   | ${null}              | ${['error']}
  ${'CONTACTS'} | ${'granted'}         | ${[]}
`('a request for $kind answered "$answer" calls $called', async ({ kind, answer, called }) => {
  NativeModules.PermissionsIOS = {
    request: async () => answer ?? Promise.reject(new Error('No answer')),
  };
  const calls: string[] = [];
  const names = ['onGetResult', 'granted', 'denied', 'neverAskAgain', 'error'];
  const handlers = names.map((name) => [name, () => calls.push(name)]);
  permissionHandler.requestPermission(kind, Object.fromEntries(handlers));
  await new Promise(setImmediate);
  expect(calls).toEqual(called);
});

test('an iPhone opens its settings only where it can', async () => {
  setPlatform('ios');
  jest.mocked(Linking.canOpenURL).mockResolvedValueOnce(false);
  permissionHandler.handleOpenAppSettings();
  await new Promise(setImmediate);
  expect(Linking.openURL).not.toHaveBeenCalled();

  permissionHandler.handleOpenAppSettings();
  await new Promise(setImmediate);
  expect(Linking.openURL).toHaveBeenCalledWith('app-settings:');
});
