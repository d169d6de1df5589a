/*
 * Sets up the shared place page for a country, which is found by its `geoId`, and wraps it with
 * the login state and the screen frame.
 */
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { GeoAreaHeaderSection } from './GeoAreaHeaderSection';
import { GeoLandingPage } from './GeoLandingPage';

const CountryPage = (props: LoginStateProps) => (
  <GeoLandingPage
    {...props}
    idName="geoId"
    tabFeature="geo-lp-country-tab"
    HeaderSection={GeoAreaHeaderSection}
  />
);

CountryPage.navigationOptions = { headerShown: false };

export const GeoCountryLandingPage = wrapScreen(withLoginState()(CountryPage));
