import { useState } from 'react';
import type { PriorityLabel, UserAccess } from '@/cx/contactUs/data/contactUsData';
import { EVENT_SOURCE, EVENT_TYPE, SECTION_NAME } from '@/cx/shared/cxConstants';
import { cxTracker } from '@/cx/shared/cxTracker';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { useLatest } from '@/platform/useLatest';
import type { CompatNavigation } from '@/shared/navigation/types';
import type { CommunicationArticle } from './communicationCenterService';

/** What kind of customer the page has, where it knows. */
export interface ComcentCustomerInfo {
  customerType?: UserAccess;
  priorityLabel?: PriorityLabel;
}

export interface ComcentTrackerOptions {
  navigation: Pick<CompatNavigation, 'getParam'>;
  customerInfo?: ComcentCustomerInfo;
}

/** The events of the disruption notices. The functions stay the same for the life of their component. */
export function useComcentBannerTracker(options: ComcentTrackerOptions) {
  const latest = useLatest(options);
  const [trackers] = useState(() => {
    const trackerOf =
      (sectionName: string, eventSource: string) =>
      ({ articleId, articleTitle, bannerTitle, bannerDescription }: CommunicationArticle) => {
        const { navigation, customerInfo } = latest.current;
        cxTracker.trackEvent({
          type: cxTracker.TYPE,
          eventType: EVENT_TYPE.CU_EVENT,
          sectionName,
          country: UserProviderModule.getCountry(),
          lang: UserProviderModule.getLanguage(),
          currency: UserProviderModule.getCurrency(),
          deepLinkURL: navigation.getParam('deepLinkURL'),
          ...customerInfo,
          eventSource,
          actionLabel: JSON.stringify({ articleId, articleTitle, bannerTitle, bannerDescription }),
        });
      };
    const { HOME, COMMCENT_TRAY } = SECTION_NAME;
    return {
      handleTrackClickComcentBanner: trackerOf(HOME, EVENT_SOURCE.CLICK_COMMCENT_BANNER),
      handleTrackClickReadMore: trackerOf(COMMCENT_TRAY, EVENT_SOURCE.CLICK_READ_MORE_COMMCENT),
      handleTrackClickUnderstood: trackerOf(COMMCENT_TRAY, EVENT_SOURCE.CLICK_UNDERSTOOD_COMMCENT),
    };
  });
  return trackers;
}
