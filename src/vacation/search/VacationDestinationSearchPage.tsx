import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { returnOnce } from '@/platform/taps/returnOnce';
import {
  type NavigationFocusProps,
  withNavigationFocus,
} from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { getRegions } from '@/vacation/landingPage/regionReducer';
import { vacationDeepLinks } from '@/vacation/root/vacationDeepLinks';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  TRIGGER_DESTINATION_LIST,
  TRIGGER_LANDING_PAGE,
  vacationEventClickBackButton,
  vacationEventPageView,
  vacationEventVisit,
} from '@/vacation/shared/vacationTrackingEvents';
import { DestinationSearch } from './DestinationSearch';
import { DestinationSearchHeader } from './DestinationSearchHeader';
import { getEntryPoint } from './DestinationSearchProps';
import { useDestinationQuery } from './useDestinationQuery';

/** Finds a place by its name, or by looking through all of them. */
function DestinationSearchPage({ navigation, isFocused }: NavigationFocusProps) {
  const { selectedRegion } = useSelector(getRegions);
  const place = {
    pageName: TRIGGER_LANDING_PAGE,
    geoId: selectedRegion?.value,
    geoName: selectedRegion?.label,
  };
  const fields = { ...place, entryPoint: getEntryPoint(place.geoId) };
  const listFields = { ...fields, eventLabel: TRIGGER_DESTINATION_LIST };
  const { query, onQueryChange } = useDestinationQuery(fields, navigation.getParam('query', ''));

  const reportVisit = useEffectEvent(() => track(vacationEventVisit(listFields)));
  useEffect(() => reportVisit(), []);
  const reportView = useEffectEvent(() => track(vacationEventPageView(listFields)));
  useEffect(() => {
    if (isFocused) reportView();
  }, [isFocused]);

  const close = () => {
    navigation.goBack();
    track(vacationEventClickBackButton(listFields));
  };
  return (
    <View style={styles.page}>
      <DestinationSearchHeader
        query={query}
        autoFocus={Boolean(navigation.getParam('autoFocus'))}
        onQueryChange={onQueryChange}
        onCloseButtonPress={() => returnOnce(close)}
      />
      <DestinationSearch
        {...place}
        query={query}
        onItemPress={(link) => vacationDeepLinks.openDeeplink(link, navigation)}
      />
    </View>
  );
}

const track = VacationTrackingHandler.trackEvent;

DestinationSearchPage.navigationOptions = { headerShown: false };

export const VacationDestinationSearchPage = wrapScreen(withNavigationFocus(DestinationSearchPage));

const styles = StyleSheet.create({ page: { flex: 1 } });
