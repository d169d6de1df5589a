import { useCallback, useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { isAndroid } from '@/platform/operatingSystem';
import { useLatest } from '@/platform/useLatest';
import {
  VacationMerchSection,
  type VacationMerchSectionProps,
} from '@/vacation/lists/sections/VacationMerchSection';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  type VacationEventFields,
  vacationEventContentsSeen,
} from '@/vacation/shared/vacationTrackingEvents';
import type { DestinationSection } from './destinationRequests';

type ListProps = FlatListProps<DestinationSection>;

interface DestinationSectionListProps
  extends Omit<ListProps, 'renderItem'>,
    Pick<VacationEventFields, 'pageName' | 'geoId' | 'geoName' | 'eventLabel'>,
    Pick<VacationMerchSectionProps, 'additionalTrackingParams'> {
  /** Without it each section has the look of its type. */
  renderItem?: ListProps['renderItem'];
}

/** Sections of places below each other. Reports that they are seen. */
export function DestinationSectionList({
  pageName,
  geoId,
  geoName,
  eventLabel,
  additionalTrackingParams,
  renderItem = ({ item, index }) => (
    <VacationMerchSection
      section={item}
      sectionIndex={index}
      pageName={pageName}
      geoId={geoId}
      geoName={geoName}
      additionalTrackingParams={additionalTrackingParams}
    />
  ),
  ...list
}: DestinationSectionListProps) {
  const page = useLatest({ pageName, geoId, geoName, eventLabel });
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const noteSeen = useCallback(() => {
    clearTimeout(rest.current);
    // Whoever has left the list by then has seen it all the same.
    rest.current = setTimeout(
      () => VacationTrackingHandler.trackEvent(vacationEventContentsSeen(page.current)),
      SEEN_DELAY,
    );
  }, [page]);

  return (
    <FlatList
      {...list}
      renderItem={renderItem}
      {...listSettings}
      onEndReachedThreshold={ZNKUtil.isIphoneX() ? 0.1 : 0.05}
      onViewableItemsChanged={noteSeen}
      windowSize={isAndroid() ? 7 : 21}
    />
  );
}

/** After the last change of what is in view. */
const SEEN_DELAY = 1000;

const listSettings = {
  keyExtractor: ({ sectionId }: DestinationSection, index: number) => `${sectionId}-${index}`,
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
  removeClippedSubviews: true,
  // Any part of a section counts, when it was in view for so long.
  viewabilityConfig: { viewAreaCoveragePercentThreshold: 0, minimumViewTime: 2000 },
} as const;
