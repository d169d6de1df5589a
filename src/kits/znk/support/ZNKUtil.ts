import { Dimensions, NativeModules } from 'react-native';
import { type EdgeInsets, initialWindowMetrics } from 'react-native-safe-area-context';
import { getAndroidStatusBarHeight } from '@/platform/getAndroidStatusBarHeight';
import {
  isAndroid,
  isiOS,
  isWeb,
  type OperatingSystem,
  operatingSystem,
} from '@/platform/operatingSystem';

const navBarHeights: Record<OperatingSystem, number> = { android: 56, ios: 44, web: 56 };

const NO_INSETS = { top: 0, bottom: 0 };

let laterInsets: EdgeInsets | undefined;

/**
 * The library measures the window only once, when it is first used. An iPhone that has started the application in the
 * background has no window yet, and is asked again until it has one.
 */
function getIphoneInsets(): EdgeInsets | undefined {
  if (initialWindowMetrics) return initialWindowMetrics.insets;
  laterInsets ??= NativeModules.RNCSafeAreaContext?.getConstants().initialWindowMetrics?.insets;
  return laterInsets;
}

/**
 * What the system's bars cover of the screens. Only on an iPhone do the screens lie under them; on Android each root
 * keeps its screens between them, and a browser has none.
 */
const coveredInsets = () => (isiOS() && getIphoneInsets()) || NO_INSETS;

const getStatusBarHeight = () => coveredInsets().top;
const getNavBarHeight = () => navBarHeights[operatingSystem()];

const isObjectEmpty = (value: unknown) => value == null || Object.keys(value).length === 0;

/** Metrics in points and tests that answer from the moment when a module loads. */
export const ZNKUtil = {
  getScreenWidth: () => Dimensions.get('window').width,
  getScreenHeight: () => Dimensions.get('window').height,
  getStatusBarHeight,
  getNavBarHeight,
  getAppBarHeight: () => getStatusBarHeight() + getNavBarHeight(),
  getRawStatusBarHeight: () => (isAndroid() ? getAndroidStatusBarHeight() : getStatusBarHeight()),
  getBottomInsetHeight: () => coveredInsets().bottom,

  isAndroid,
  isiOS,
  isWeb,
  /** Only an iPhone with a notch has a home indicator, and only the indicator takes a bottom inset. */
  isIphoneX: () => isiOS() && coveredInsets().bottom > 0,
  isAndroidUI: () => !isiOS(),

  isObjectEmpty,
  isObjectNotNullUndefinedEmpty: <Value>(value: Value): value is NonNullable<Value> =>
    !isObjectEmpty(value),
};
