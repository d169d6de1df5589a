// biome-ignore lint/style/noRestrictedImports: a part of what 'react-native' is in a browser.
import { Linking as BrowserLinking } from 'react-native-web';
import { nativeModules } from './nativeModules';

/** Hands a link to the host's opener, as a phone does; a browser without a host opens it itself. */
export const Linking: typeof BrowserLinking = Object.assign(Object.create(BrowserLinking), {
  canOpenURL: async (url: string): Promise<boolean> =>
    nativeModules.LinkingManager?.canOpenURL(url) ?? BrowserLinking.canOpenURL(url),
  openURL: async (url: string): Promise<void> =>
    nativeModules.LinkingManager?.openURL(url) ?? BrowserLinking.openURL(url),
});
