/*
 * Tells that a search found nothing, reports it and offers places drawn from the regular region
 * list. The numbers in luck come from the parent and decide the draw, so the same numbers over the
 * same sections give the same places, also for another text. A press on a place goes through
 * useOpeningPress, hands on the place's link and reports the click.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { MerchandisingSectionHeader } from '@/merchandising/vacation/MerchandisingSectionHeader';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  TRIGGER_NO_SEARCH_RESULT,
  vacationEventClickContent,
  vacationEventNoSearchResult,
} from '@/vacation/shared/vacationTrackingEvents';
import type { DestinationSearchProps } from './DestinationSearchProps';
import { DestinationSectionList } from './DestinationSectionList';
import { DestinationThumbnailGrid, type PressDestination } from './DestinationThumbnailGrid';
import type { DestinationSection } from './destinationRequests';
import { useRegionDestinations } from './useRegionDestinations';

interface DestinationSearchNotFoundProps extends DestinationSearchProps {
  /** What was searched. */
  query: string;
  /** A number from 0 to 1 for each place that is recommended. */
  luck: number[];
}

/** Says that a text finds no place, and recommends others. */
export function DestinationSearchNotFound({
  query,
  luck,
  geoId,
  geoName,
  pageName,
  onItemPress,
}: DestinationSearchNotFoundProps) {
  // Undefined as long as there is no data; recommend then falls back to an empty list and gives no
  // section.
  const { data: sections } = useRegionDestinations();
  const recommended = useMemo(() => recommend(sections, luck), [sections, luck]);

  // Reads the newest props when called, so the effect below need not depend on them.
  const report = useEffectEvent(() =>
    VacationTrackingHandler.trackEvent(
      vacationEventNoSearchResult({ pageName, geoId, geoName, searchKeyword: query }),
    ),
  );
  // Runs on mounting; a changed query alone sends no further report from here.
  useEffect(() => report(), []);

  const open: PressDestination = useOpeningPress((item, content) => {
    onItemPress(item.link);
    VacationTrackingHandler.trackEvent(
      vacationEventClickContent({
        pageName,
        eventLabel: TRIGGER_NO_SEARCH_RESULT,
        geoId: item.attributes?.webviewTitle ?? '',
        geoName: item.attributes?.title ?? '',
        section: JSON.stringify({ sectionPosition: 0, content }),
      }),
    );
  });

  return (
    <DestinationSectionList
      data={recommended}
      renderItem={({ item: section }) => (
        <View style={styles.section}>
          <MerchandisingSectionHeader sectionData={section} sectionIndex={0} />
          <DestinationThumbnailGrid section={section} onItemPress={open} />
        </View>
      )}
      ListHeaderComponent={<NothingFound query={query} />}
      pageName={pageName}
      geoId={geoId}
      geoName={geoName}
      eventLabel={TRIGGER_NO_SEARCH_RESULT}
      style={styles.list}
    />
  );
}

const NothingFound = ({ query }: { query: string }) => (
  <View style={styles.header}>
    <ZNKText variant="title-2" accessibilityLiveRegion="polite" style={styles.regular}>
      {getText('vacation_region_destination_modal_not_found_description')}
      <ZNKText variant="title-2" style={styles.bold}>{` '${query}'`}</ZNKText>
    </ZNKText>
    <ZNKText variant="ui-small" ink="muted">
      {getText('vacation_region_destination_modal_not_found_subtitle')}
    </ZNKText>
  </View>
);

/** As many places as there are numbers, each drawn from those that are left; framed as the first section is. */
function recommend(sections: DestinationSection[] = [], luck: number[]): DestinationSection[] {
  // flatMap makes a new array, which the draws below can cut down without touching the sections of
  // the query.
  const places = sections.flatMap(({ items = [] }) => items);
  // Each draw takes its entry out, so no entry is drawn twice. With places A, B, C, D and luck
  // 0.5, 0.5 the first index is 2, giving C, then floor(0.5 * 3) = 1 among A, B, D, giving B. Once
  // no places are left splice returns nothing, so fewer may come back than there are numbers.
  const items = luck.flatMap((number) => places.splice(Math.floor(number * places.length), 1));
  // Without this a section with a title and no places would be returned.
  if (items.length === 0) return [];
  const title = getText('vacation_region_destination_modal_recommended_destination_title');
  // Something was drawn, so a first section exists; its fields stay except for link, title and
  // items.
  return [{ ...sections[0], link: undefined, title, items }];
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.uiLightStain },
  header: { minHeight: 118, justifyContent: 'center', gap: spacing.xxs, padding: spacing.m },
  regular: typography.weightRegular,
  bold: typography.weightBold,
  section: { paddingBottom: spacing.xs, backgroundColor: color.uiLightPrimary },
});
