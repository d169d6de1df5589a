import { useQuery } from '@tanstack/react-query';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { NavigationOptions } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { transparentHeader } from '@/vacation/header/vacationHeaders';
import { getRegions } from '@/vacation/landingPage/regionReducer';
import { ROUTE_VIDEO_PLAYER } from '@/vacation/root/vacationRouteNames';
import { useCollapsingHeader } from '@/vacation/shared/useCollapsingHeader';
import { VacationQueryPage } from '@/vacation/shared/VacationQueryPage';
import { UNSEEN_CURRENCY } from '@/vacation/shared/vacationConstants';
import { PARAM_VACATION_FUNNEL_SOURCE } from '@/vacation/shared/vacationTrackingEvents';
import { fetchRegionTheme, type RegionThemeResponse } from './fetchRegionTheme';
import { VacationRegionSelector } from './VacationRegionSelector';
import { VacationThemeHeader } from './VacationThemeHeader';

/** What a region has to offer to those who travel for one thing, such as beaches. */
function RegionTheme({ navigation }: NavigationProps) {
  const theme = navigation.getParam<string | undefined>('theme');
  const { selectedRegion } = useSelector(getRegions);
  const query = useQuery<RegionThemeResponse, ServiceError>({
    // The backend knows which region the customer has chosen.
    queryKey: ['vacation/theme', theme, selectedRegion?.value],
    queryFn: () =>
      fetchRegionTheme({
        currency: UNSEEN_CURRENCY,
        funnelSource: navigation.getParam<string>(PARAM_VACATION_FUNNEL_SOURCE) || undefined,
        geoLocationId: theme,
      }),
  });
  return (
    <VacationQueryPage query={query} withNavigationHeader>
      {(content) => (
        <Theme
          {...content}
          openVideoPlayer={(videoId) =>
            navigation.navigate({ routeName: ROUTE_VIDEO_PLAYER, params: { videoId } })
          }
        />
      )}
    </VacationQueryPage>
  );
}

interface ThemeProps extends RegionThemeResponse {
  openVideoPlayer: (videoId: string) => void;
}

function Theme({ assetUrls = [], title = '', subTitle, description, openVideoPlayer }: ThemeProps) {
  const { width } = useWindowDimensions();
  const { handleOnScroll, opacity } = useCollapsingHeader(
    (width * 5) / 8 - ZNKUtil.getAppBarHeight(),
  );
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={handleOnScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        <VacationThemeHeader
          images={assetUrls}
          openVideoPlayer={openVideoPlayer}
          title={title}
          subtitle={subTitle}
          description={description}
        />
      </Animated.ScrollView>
      <HeaderStrip opacity={assetUrls.length > 0 ? opacity : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  content: { paddingBottom: appResources.spacing.xl },
});

RegionTheme.navigationOptions = (): NavigationOptions => ({
  ...transparentHeader(),
  headerTitle: <VacationRegionSelector />,
  headerTitleAlign: 'center',
});

export const VacationRegionThemePage = wrapScreen(RegionTheme);
