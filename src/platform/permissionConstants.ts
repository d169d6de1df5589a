// biome-ignore lint/correctness/useReactNativePlatformComponents: only the requests of Android call it.
import { PermissionsAndroid } from 'react-native';
import { deviceInfo } from './deviceInfo';
import { hostModule } from './hostModules';
import { isAndroid } from './operatingSystem';

const PERMISSIONS_CAMERA = 'CAMERA';
const PERMISSIONS_GALLERY = 'GALLERY';
const PERMISSIONS_MICROPHONE = 'MICROPHONE';

const RESULT_STATUS_GRANTED = 'granted';
const RESULT_STATUS_DENIED = 'denied';
const RESULT_STATUS_NEVER_ASK_AGAIN = 'never_ask_again';

/** From this API level on, Android's gallery hands out pictures without a permission. */
const API_LEVEL_WITH_OPEN_GALLERY = 33;

const androidRequests: Record<string, () => Promise<string>> = {
  [PERMISSIONS_CAMERA]: () => PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA),
  [PERMISSIONS_GALLERY]: async () =>
    Number(deviceInfo.getPlatformVersion()) >= API_LEVEL_WITH_OPEN_GALLERY
      ? RESULT_STATUS_GRANTED
      : PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE),
  [PERMISSIONS_MICROPHONE]: () =>
    PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.RECORD_AUDIO),
};

/** Asks the phone for one kind of permission; a kind that it doesn't know is not asked for. */
function requestPermission(kind: string): Promise<string> | undefined {
  if (!Object.hasOwn(androidRequests, kind)) return undefined;
  return isAndroid() ? androidRequests[kind]() : hostModule('PermissionsIOS').request(kind);
}

export const permissionConstants = {
  PERMISSIONS_CAMERA,
  PERMISSIONS_GALLERY,
  PERMISSIONS_MICROPHONE,
  RESULT_STATUS_GRANTED,
  RESULT_STATUS_DENIED,
  RESULT_STATUS_NEVER_ASK_AGAIN,
  requestPermission,
};
