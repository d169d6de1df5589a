import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import type { CompatNavigation } from '@/shared/navigation/types';
import { vacationDeepLinks } from '@/vacation/root/vacationDeepLinks';
import { DestinationSearch } from '@/vacation/search/DestinationSearch';
import { DestinationSearchBox } from '@/vacation/search/DestinationSearchBox';
import { useDestinationQuery } from '@/vacation/search/useDestinationQuery';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  TRIGGER_DESTINATION_LIST,
  TRIGGER_DESTINATION_PAGE,
  vacationEventPageView,
  vacationEventVisit,
} from '@/vacation/shared/vacationTrackingEvents';
import { getHeaderFields } from './getHeaderFields';

interface VacationDestinationListModalProps {
  navigation: CompatNavigation;
  isVisible: boolean;
  onClose: () => void;
}

/** Every place that can be chosen, over the page of one. */
export const VacationDestinationListModal = ({
  isVisible,
  ...content
}: VacationDestinationListModalProps) => (
  <ModalWithHeader
    isVisible={isVisible}
    title={getText('vacation_destination_list_modal_title')}
    themeColor={color.brandKarvelBlue}
    onCloseButtonPress={content.onClose}
  >
    <DestinationPicker {...content} />
  </ModalWithHeader>
);

function DestinationPicker({
  navigation,
  onClose,
}: Omit<VacationDestinationListModalProps, 'isVisible'>) {
  const { geoId, geoName, geoType, geoCountry } = getHeaderFields(navigation);
  const place = { pageName: TRIGGER_DESTINATION_PAGE, geoId, geoName };
  const { query, onQueryChange } = useDestinationQuery(place);
  const [isReady, setIsReady] = useState(false);

  const begin = useEffectEvent(() => {
    setIsReady(true);
    const fields = { ...place, geoType, geoCountry, eventLabel: TRIGGER_DESTINATION_LIST };
    VacationTrackingHandler.trackEvent(vacationEventVisit(fields));
    VacationTrackingHandler.trackEvent(vacationEventPageView(fields));
  });
  useEffect(() => {
    let isOpen = true;
    interactionHelpers.runAfterInteractions(() => {
      if (isOpen) begin();
    });
    return () => {
      isOpen = false;
    };
  }, []);

  const open = (link?: string) =>
    interactionHelpers.runAfterModalClose(onClose, () =>
      vacationDeepLinks.openDeeplink(link, navigation),
    );
  return (
    <>
      <View style={styles.searchBar}>
        <DestinationSearchBox query={query} onQueryChange={onQueryChange} />
      </View>
      {isReady && <DestinationSearch {...place} query={query} onItemPress={open} />}
    </>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  searchBar: {
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.xs,
    backgroundColor: color.brandKarvelBlue,
  },
});
