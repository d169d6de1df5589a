import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { isiOS } from '@/platform/operatingSystem';
import type { NavigationOptions } from './types';

/** A centre slot that stays empty because the left slot shows the title. */
export const drawNothing = () => null;

/**
 * Translates a screen's header options to those of the stack library. Every record on its way to the
 * native stack passes through here: the navigator's `screenOptions`, each screen's `options` and what
 * `setOptions` receives. Members that a record lacks stay lacking, so that the library can lay one record
 * over the other.
 */
export function toNativeStackOptions(options: NavigationOptions): NativeStackNavigationOptions {
  const {
    header,
    headerCenter,
    headerLeft,
    headerRight,
    headerTranslucent,
    gesturesEnabled,
    ...native
  } = options;

  if ('headerCenter' in options) {
    const isEmpty = !headerCenter || headerCenter === drawNothing;
    native.headerTitle = isEmpty ? drawNothing : headerCenter;
    // Otherwise the library would fill the empty place with the title, or with the route's name.
    if (isEmpty) native.title = '';
    native.headerTitleAlign = isEmpty ? 'left' : 'center';
    native.headerTitleContainerStyle = browserBar.centre;
  }
  if ('headerLeft' in options) {
    native.headerLeft = headerLeft || null;
    // Ours is the only back arrow, also on a screen that shows none.
    native.headerBackVisible = false;
    native.headerLeftBackgroundVisible = false;
    native.headerLeftContainerStyle = browserBar.left;
  }
  if ('headerRight' in options) {
    native.headerRight = headerRight || null;
    native.headerRightBackgroundVisible = false;
    native.headerRightContainerStyle = isiOS() ? browserBar.rightOniOS : browserBar.right;
  }
  if ('headerTranslucent' in options) native.headerTransparent = headerTranslucent;
  if (typeof native.statusBarStyle === 'string') {
    native.statusBarStyle = native.statusBarStyle.replace('-content', '');
  }
  if ('gesturesEnabled' in options) native.gestureEnabled = gesturesEnabled;
  if (header) native.header = typeof header === 'function' ? header : () => header;
  else if (header === null) native.headerShown = false;
  return native as NativeStackNavigationOptions;
}

/** The places that a phone's own bar gives its parts, for the bar that the library draws in a browser. */
const browserBar = StyleSheet.create({
  left: { paddingStart: 16, flexShrink: 1 },
  centre: { maxWidth: '68%' },
  right: { flexBasis: 'auto' },
  rightOniOS: { paddingEnd: 16, top: 6 },
});
