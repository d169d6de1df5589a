import { StatusBar } from 'react-native';
import { MISSION_CORE } from '@/localisation/missionConstants';
import { isiOS } from '@/platform/operatingSystem';
import type { NavigationOptions, ScreenMap } from '@/shared/navigation/types';

export const URI_SCHEME_HOME = 'quorvanta://homepage';
export const URI_SCHEME_PROMO = 'quorvanta://promo';
export const URI_SCHEME_HELP = 'quorvanta://help';
export const URI_SCHEME_TRANSACTION_LIST = 'quorvanta://user/eTicket';
/** A link, not a route. */
export const ROUTE_HELP_SCREEN = 'quorvanta://help/search';
export const ROUTE_PLACEHOLDER = `${MISSION_CORE}/PLACEHOLDER`;

function PlaceholderScreen() {
  return null;
}

PlaceholderScreen.navigationOptions = (): NavigationOptions => ({
  header: isiOS() ? null : <StatusBar hidden />,
});

/** An empty screen without a header, for a navigator that must have something to show. */
const placeholderScreens: ScreenMap = { [ROUTE_PLACEHOLDER]: PlaceholderScreen };

export default placeholderScreens;
