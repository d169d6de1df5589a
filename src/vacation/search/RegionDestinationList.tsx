import { useCallback } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { VacationQueryPage } from '@/vacation/shared/VacationQueryPage';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  TRIGGER_DESTINATION_LIST,
  vacationEventClickContent,
  vacationEventEndOfPage,
} from '@/vacation/shared/vacationTrackingEvents';
import { type DestinationSearchProps, getEntryPoint } from './DestinationSearchProps';
import { DestinationSectionList } from './DestinationSectionList';
import { DestinationThumbnailGrid, type PressDestination } from './DestinationThumbnailGrid';
import type { DestinationItem, DestinationSection } from './destinationRequests';
import { useRegionDestinations } from './useRegionDestinations';

/** Every place that can be chosen, region by region. */
export function RegionDestinationList(page: DestinationSearchProps) {
  const { geoId, geoName, pageName } = page;
  const fields = {
    geoId,
    geoName,
    pageName,
    entryPoint: getEntryPoint(geoId),
    eventLabel: TRIGGER_DESTINATION_LIST,
  };
  const open = useOpeningPress((item: DestinationItem, section: object) => {
    page.onItemPress(item.link);
    VacationTrackingHandler.trackEvent(
      vacationEventClickContent({ ...fields, section: JSON.stringify(section) }),
    );
  });

  const renderSection = useCallback<ListRenderItem<DestinationSection>>(
    ({ item: section, index }) => {
      const { sectionId, sectionName } = section;
      const openPlace: PressDestination = (item, content) =>
        open(item, { sectionPosition: index, sectionId, sectionName, content });
      return <RegionDestinationSection section={section} onItemPress={openPlace} />;
    },
    [open],
  );

  return (
    <VacationQueryPage query={useRegionDestinations()} subject="destinations">
      {(sections) => (
        <DestinationSectionList
          data={sections}
          renderItem={renderSection}
          pageName={pageName}
          geoId={geoId}
          geoName={geoName}
          eventLabel={TRIGGER_DESTINATION_LIST}
          initialNumToRender={isWeb() ? 10 : 1}
          onEndReached={() => VacationTrackingHandler.trackEvent(vacationEventEndOfPage(fields))}
          ListFooterComponent={footer}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      )}
    </VacationQueryPage>
  );
}

interface RegionDestinationSectionProps {
  section: DestinationSection;
  onItemPress: PressDestination;
}

const RegionDestinationSection = ({ section, onItemPress }: RegionDestinationSectionProps) => (
  <View>
    <View style={styles.heading}>
      <ZNKText variant="title-3" numberOfLines={1} accessibilityRole="header">
        {section.title}
      </ZNKText>
    </View>
    <DestinationThumbnailGrid section={section} onItemPress={onItemPress} />
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.uiLightPrimary },
  content: { paddingTop: spacing.xxs },
  heading: {
    height: 46,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.xxs,
  },
});

const footer = <View style={{ height: ZNKUtil.isIphoneX() ? spacing.xl : spacing.m }} />;
