import { StyleSheet, type ViewStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';

const styles = StyleSheet.create({
  stretchedInBrowser: { width: '100%' },
  /** React Native has no such width, and its types know none. */
  shrunkInBrowser: { width: 'fit-content', maxWidth: '100%' } as object as ViewStyle,
  stretchedOnPhones: { alignSelf: 'stretch' },
  shrunkOnPhones: { alignSelf: 'flex-start', maxWidth: '100%' },
});

/** Makes a control as wide as its content, or as its parent. */
export function contentWidth(isStretched = false): ViewStyle {
  if (isWeb()) return isStretched ? styles.stretchedInBrowser : styles.shrunkInBrowser;
  return isStretched ? styles.stretchedOnPhones : styles.shrunkOnPhones;
}
