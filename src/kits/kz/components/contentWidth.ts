import type { ViewStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';

const stretchedInBrowser: ViewStyle = { width: '100%' };
/** React Native has no such width, and its types know none. */
const shrunkInBrowser = { width: 'fit-content', maxWidth: '100%' } as object as ViewStyle;
const stretchedOnPhones: ViewStyle = { alignSelf: 'stretch' };
const shrunkOnPhones: ViewStyle = { alignSelf: 'flex-start', maxWidth: '100%' };

/** Makes a control as wide as its content, or as its parent. */
export function contentWidth(isStretched = false): ViewStyle {
  if (isWeb()) return isStretched ? stretchedInBrowser : shrunkInBrowser;
  return isStretched ? stretchedOnPhones : shrunkOnPhones;
}
