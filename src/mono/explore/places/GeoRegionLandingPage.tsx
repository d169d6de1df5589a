import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { GeoAreaHeaderSection } from './GeoAreaHeaderSection';
import { GeoLandingPage } from './GeoLandingPage';

const RegionPage = (props: LoginStateProps) => (
  <GeoLandingPage
    {...props}
    idName="geoId"
    tabFeature="geo-lp-region-tab"
    HeaderSection={GeoAreaHeaderSection}
  />
);

RegionPage.navigationOptions = { headerShown: false };

export const GeoRegionLandingPage = wrapScreen(withLoginState()(RegionPage));
