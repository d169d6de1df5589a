import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';

/**
 * The last thing in a press area whose content takes no touches. On Android `pointerEvents` alone would hide the area from
 * whoever explores the screen with a finger and a screen reader. An iPhone's reader might find the cover in place of what
 * lies under it.
 */
export const PressCover = () =>
  isAndroid() ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
