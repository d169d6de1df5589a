/*
 * Loads the landing content once and uses it twice: the countries go to the header, the view
 * description to the sheet below. The header stands outside QueryPage, so searching and going back
 * work during loading and after a failure, while the sheet shows the spinner, the error with its
 * retry, or the content.
 */
import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { CenteredLoadingView } from '@/vacation/shared/CenteredLoadingView';
import { VacationErrorView } from '@/vacation/shared/VacationErrorView';
import { VacationSelfRenderer } from '@/vacation/shared/VacationSelfRenderer';
import AppViewDescription from '@/view-description/AppViewDescription';
import { fetchLandingContent, type VacationLandingContent } from './fetchLandingContent';
import { HEADER_HEIGHT, VacationLandingHeader } from './VacationLandingHeader';

/** Where every search for a place to go begins. */
function LandingPage() {
  const content = useQuery<VacationLandingContent, ServiceError>({
    queryKey: ['vacation/landingPage'],
    queryFn: () => fetchLandingContent({}),
  });
  const { height } = useWindowDimensions();
  // The sheet reaches at least the bottom of the window. With a height of 844 it begins at 304 and
  // needs 844 - 320 + 16 = 540. A window of 600 would give only 296, so 360 is used and the page
  // scrolls.
  const minHeight = Math.max(height - HEADER_HEIGHT + OVERLAP, FAILURE_HEIGHT);
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <VacationLandingHeader countries={content.data?.countries} />
      <View style={[styles.sheet, { minHeight }]}>
        <QueryPage
          queries={[content]}
          loading={<CenteredLoadingView />}
          renderError={(error, retry) => <VacationErrorView error={error} retry={retry} />}
        >
          {({ viewDescription }) => (
            <AppViewDescription data={viewDescription} selfRenderer={VacationSelfRenderer} />
          )}
        </QueryPage>
      </View>
    </ScrollView>
  );
}

LandingPage.navigationOptions = { headerShown: false };

export const VacationLandingPage = wrapScreen(LandingPage);

/**
 * Both the distance by which the sheet slides over the header and the radius of its corners, so
 * the background shows behind the curves.
 */
const OVERLAP = 16;
/** What the longest message of a failure needs. */
const FAILURE_HEIGHT = 360;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  sheet: {
    marginTop: -OVERLAP,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    overflow: 'hidden',
    backgroundColor: appResources.color.uiLightPrimary,
  },
});
