// biome-ignore lint/style/noRestrictedImports: a part of what 'react-native' is in a browser.
import { DeviceEventEmitter } from 'react-native-web';
import { nativeModules } from './nativeModules';

type BackPressHandler = () => boolean | null | undefined;

const handlers: BackPressHandler[] = [];

DeviceEventEmitter.addListener('hardwareBackPress', () => {
  const isHandled = handlers.toReversed().some((handler) => handler());
  if (!isHandled) BackHandler.exitApp();
});

/** The hardware back button, as the phones have it: the handler that came last is asked first. */
export const BackHandler = {
  exitApp(): void {
    nativeModules.DeviceEventManager?.invokeDefaultBackPressHandler();
  },

  addEventListener(_event: 'hardwareBackPress', handler: BackPressHandler) {
    if (!handlers.includes(handler)) handlers.push(handler);
    return {
      remove() {
        const index = handlers.indexOf(handler);
        if (index >= 0) handlers.splice(index, 1);
      },
    };
  },
};
