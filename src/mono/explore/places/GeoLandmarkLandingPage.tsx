import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { GeoLandingPage } from './GeoLandingPage';
import { GeoLandmarkHeaderSection } from './GeoLandmarkHeaderSection';

const LandmarkPage = (props: LoginStateProps) => (
  <GeoLandingPage
    {...props}
    idName="landmarkId"
    tabFeature="geo-lp-landmark-tab"
    HeaderSection={GeoLandmarkHeaderSection}
  />
);

LandmarkPage.navigationOptions = { headerShown: false };

export const GeoLandmarkLandingPage = wrapScreen(withLoginState()(LandmarkPage));
