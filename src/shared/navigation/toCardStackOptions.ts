import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { toNativeStackOptions } from './toNativeStackOptions';
import type { CompatNavigation, HeaderSlot, NavigationOptions } from './types';

/** A screen may fill a part of its header with a function, an element, or nothing at all. */
const renderSlot =
  (slot: HeaderSlot, navigation: CompatNavigation) =>
  (props: object): ReactNode =>
    typeof slot === 'function' ? slot({ ...navigation, ...props }) : slot;

/** The options of a screen as the library's card stack takes them. Only what is given is set. */
export function toCardStackOptions(
  { headerTitle, headerLeft, headerRight, ...options }: NavigationOptions,
  navigation: CompatNavigation,
): StackNavigationOptions {
  // Apart from what stands in the header, both stacks know the options by the same names.
  const result = toNativeStackOptions(options) as StackNavigationOptions;
  if (headerLeft !== undefined) result.headerLeft = renderSlot(headerLeft, navigation);
  if (headerRight !== undefined) result.headerRight = renderSlot(headerRight, navigation);
  if (headerTitle !== undefined) {
    result.headerTitle =
      typeof headerTitle === 'string' ? headerTitle : renderSlot(headerTitle, navigation);
  }
  return result;
}
