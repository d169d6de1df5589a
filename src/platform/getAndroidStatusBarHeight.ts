import { NativeModules } from 'react-native';
import { isAndroid } from './operatingSystem';

/**
 * React Native's own `StatusBar.currentHeight` is asked for only once, when the first root is drawn. If that has no
 * window yet, it stays 0 until the application starts anew.
 */
export const getAndroidStatusBarHeight = (): number =>
  isAndroid() ? (NativeModules.StatusBarManager?.getConstants().HEIGHT ?? 0) : 0;
