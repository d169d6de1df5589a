import { StatusBar, type StatusBarProps } from 'react-native';
import { isAndroid } from './operatingSystem';

/** The colours of the phone's status bar, which only Android lets a screen set as it is drawn. */
export function AndroidStatusBar(props: StatusBarProps) {
  return isAndroid() ? <StatusBar {...props} /> : null;
}
