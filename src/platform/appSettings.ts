import { Linking } from 'react-native';
import { hostModule } from './hostModules';
import { isAndroid } from './operatingSystem';

const IOS_SETTINGS_ADDRESS = 'app-settings:';

async function open(): Promise<void> {
  if (isAndroid()) {
    hostModule('QVNAppSettingNavigator').openSettingPage();
    return;
  }
  try {
    if (await Linking.canOpenURL(IOS_SETTINGS_ADDRESS)) await Linking.openURL(IOS_SETTINGS_ADDRESS);
  } catch {
    // Where the settings can't be opened, the user stays on the screen.
  }
}

/** The page of the phone's settings that belongs to the application. */
export const appSettings = { open };
