/**
 * What 'react-native' is in a browser: React Native Web, and what the phones have beyond it. A host meets it
 * as it meets a phone's: it offers its native modules, and is offered the modules that it may call.
 */
import { BackHandler } from './BackHandler';
import { InteractionManager } from './InteractionManager';
import { Linking } from './Linking';
import { nativeModules } from './nativeModules';
import { PermissionsAndroid } from './PermissionsAndroid';

interface Host {
  RN$registerCallableModule?: (name: string, module: () => unknown) => void;
}

// biome-ignore lint/style/noRestrictedImports: a part of what 'react-native' is in a browser.
const reactNativeWeb: typeof import('react-native-web') = require('react-native-web');

/** Getters, so that each part is loaded when it is first used. */
const beyondReactNativeWeb = {
  NativeModules: nativeModules,
  get BackHandler() {
    return BackHandler;
  },
  get InteractionManager() {
    return InteractionManager;
  },
  get Linking() {
    return Linking;
  },
  get PermissionsAndroid() {
    return PermissionsAndroid;
  },
};

const members = {
  ...Object.getOwnPropertyDescriptors(reactNativeWeb),
  ...Object.getOwnPropertyDescriptors(beyondReactNativeWeb),
};
// As on the phones, a member may be replaced at start-up.
for (const member of Object.values(members)) member.configurable = true;

module.exports = Object.defineProperties({}, members);

const { RN$registerCallableModule: offer } = globalThis as Host;
offer?.('AppRegistry', () => reactNativeWeb.AppRegistry);
offer?.('RCTDeviceEventEmitter', () => reactNativeWeb.DeviceEventEmitter);
