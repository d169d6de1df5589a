import { nativeModules } from './nativeModules';

/** Android's permissions, asked of the host, which may stand for an Android phone. */
export const PermissionsAndroid = {
  PERMISSIONS: new Proxy({} as Record<string, string>, {
    get: (_, name) => `android.permission.${String(name)}`,
  }),
  RESULTS: { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' },
  check: async (permission: string): Promise<boolean> =>
    nativeModules.PermissionsAndroid.checkPermission(permission),
  request: async (permission: string): Promise<string> =>
    nativeModules.PermissionsAndroid.requestPermission(permission),
};
