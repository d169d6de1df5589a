import { NativeModules, Platform } from 'react-native';

export type OperatingSystem = 'android' | 'ios' | 'web';

/**
 * The system that the screens are laid out and behave for. In a browser the host may name a phone's
 * system, so that a phone's screens can be opened there; libraries still see the browser.
 */
export function operatingSystem(): OperatingSystem {
  if (Platform.OS === 'android' || Platform.OS === 'ios') return Platform.OS;
  const named = NativeModules.QVNDeviceInfo?.platform;
  return named === 'android' || named === 'ios' ? named : 'web';
}

export const isAndroid = () => operatingSystem() === 'android';
export const isiOS = () => operatingSystem() === 'ios';
export const isWeb = () => operatingSystem() === 'web';
