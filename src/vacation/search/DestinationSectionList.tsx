import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { isAndroid } from '@/platform/operatingSystem';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  type VacationEventFields,
  vacationEventContentsSeen,
} from '@/vacation/shared/vacationTrackingEvents';
import type { DestinationSection } from './destinationRequests';

interface DestinationSectionListProps
  extends FlatListProps<DestinationSection>,
    Pick<VacationEventFields, 'pageName' | 'geoId' | 'geoName' | 'eventLabel'> {}

/** Sections of places below each other. Reports that they are seen. */
export function DestinationSectionList({
  pageName,
  geoId,
  geoName,
  eventLabel,
  ...list
}: DestinationSectionListProps) {
  const [seen, setSeen] = useState<object>();
  const report = useEffectEvent(() =>
    VacationTrackingHandler.trackEvent(
      vacationEventContentsSeen({ pageName, geoId, geoName, eventLabel }),
    ),
  );
  useEffect(() => {
    if (!seen) return;
    const timer = setTimeout(report, SEEN_DELAY);
    return () => clearTimeout(timer);
  }, [seen]);

  return (
    <FlatList
      {...list}
      {...listSettings}
      onEndReachedThreshold={ZNKUtil.isIphoneX() ? 0.1 : 0.05}
      onViewableItemsChanged={setSeen}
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
