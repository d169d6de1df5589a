import { memo } from 'react';
import type { VacationMerchandisingSection } from '@/merchandising/vacation/VacationMerchandisingSection';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { appendQueryString } from '@/shared/links/queryStringUtil';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  type VacationEventFields,
  vacationEventClickContent,
} from '@/vacation/shared/vacationTrackingEvents';
import type { MerchSectionProps } from './MerchSectionProps';
import { vacationMerchSectionMap } from './vacationMerchSectionMap';

export interface VacationMerchSectionProps
  extends Pick<VacationEventFields, 'pageName' | 'geoId' | 'geoName'> {
  section: VacationMerchandisingSection;
  sectionIndex: number;
  /** What events tell beside, or in place of, the page and its place. */
  additionalTrackingParams?: VacationEventFields;
}

/** A section with its links and events. Nothing is drawn of a type that has no look. */
export const VacationMerchSection = memo(function VacationMerchSection({
  section,
  sectionIndex,
  additionalTrackingParams,
  ...page
}: VacationMerchSectionProps) {
  const pressItem: MerchSectionProps['onItemPress'] = (_, item, contentPosition, place) => {
    const { id, link, attributes } = item;
    openLink(link);
    VacationTrackingHandler.trackEvent(
      vacationEventClickContent({
        ...page,
        ...additionalTrackingParams,
        section: JSON.stringify({
          sectionPosition: place.subSectionPosition,
          sectionId: place.sectionId,
          sectionName: place.sectionTitle,
          content: {
            contentId: id,
            contentPosition,
            link,
            contentAttribute: attributes,
            contentName: attributes?.title ?? '',
          },
        }),
      }),
    );
  };
  return vacationMerchSectionMap[section.style?.type ?? '']?.({
    sectionData: section,
    sectionIndex,
    onItemPress: pressItem,
    onSectionTitlePress: (_, link) => openLink(link),
  });
});

/** The application learns from which visit a link was opened. */
function openLink(link?: string) {
  if (!link) return;
  const funnelSource = `VACATION.${VacationTrackingHandler.visitId}`;
  deepLinkOpener.openURL(appendQueryString(link, { funnelSource }));
}
