/*
 * Hands the choices to the system's sheet, with index 0 as the cancel button.
 */
import { ActionSheetIOS } from 'react-native';
import type { ShowActionSheet } from './showActionSheet';

export const showActionSheet: ShowActionSheet = (title, options, onChoose) =>
  ActionSheetIOS.showActionSheetWithOptions({ title, options, cancelButtonIndex: 0 }, onChoose);
