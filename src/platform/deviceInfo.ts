import { hostModule } from './hostModules';
import type { QVNDeviceInfo } from './modules/QVNDeviceInfo';

const reading =
  <Name extends keyof QVNDeviceInfo>(name: Name) =>
  (): QVNDeviceInfo[Name] =>
    hostModule('QVNDeviceInfo')[name];

/** What the host knows of the phone and of itself. A phone reads it once for each start. */
export const deviceInfo = {
  getApplicationName: reading('applicationName'),
  getApplicationVersion: reading('applicationVersion'),
  getBundleId: reading('bundleID'),
  getPlatformVersion: reading('platformVersion'),
  getTimezone: reading('timezone'),
  getPlatform: reading('platform'),
  getDeviceId: reading('deviceId'),
  getDeviceToken: reading('deviceToken'),
  getModel: reading('model'),
  getManufacturer: reading('manufacturer'),
  isEmulator: reading('isEmulator'),
  getScreenResolution: reading('screenResolution'),
  getScreenDensity: reading('screenDensity'),
  getStorageSize: reading('storageSize'),
  getMemorySize: reading('memorySize'),
  isNotificationsEnabled: reading('notificationEnabled'),
  getLocation: reading('location'),
};
