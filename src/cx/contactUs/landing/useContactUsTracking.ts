import { useState } from 'react';
import type { PriorityLabel, UserAccess } from '@/cx/contactUs/data/contactUsData';
import { EVENT_TYPE, PAGE_NAME } from '@/cx/shared/cxConstants';
import { cxTracker } from '@/cx/shared/cxTracker';
import type { TrackSpec } from '@/cx/shared/trackPage';
import { useLatest } from '@/platform/useLatest';

type EventFields = Record<string, unknown>;

export type TrackByEventType = (eventType: string, fields: EventFields) => void;

export type TrackBySectionName = (
  sectionName: string,
  fields: EventFields,
  /** Whether the event tells what kind of customer it is. */
  withCustomer?: boolean,
) => void;

interface TrackedPage extends TrackSpec {
  deepLinkURL?: string;
  entryPoint?: string;
  customerType?: UserAccess;
  priorityLabel?: PriorityLabel;
}

/** The two ways to send an event of the contact-us page. Its fields win over those of the page. */
export function useContactUsTracking(page: TrackedPage) {
  const latest = useLatest(page);
  const [trackFunctions] = useState(() => {
    const getPageFields = () => {
      const { country, lang, currency, deepLinkURL, entryPoint } = latest.current;
      return { type: cxTracker.TYPE, entryPoint, country, lang, currency, deepLinkURL };
    };

    const trackFunctionByEventType: TrackByEventType = (eventType, fields) =>
      cxTracker.trackEvent({
        ...getPageFields(),
        pageName: PAGE_NAME.CONTACTUS,
        eventType,
        ...fields,
      });

    const trackFunctionBySectionName: TrackBySectionName = (
      sectionName,
      fields,
      withCustomer = false,
    ) => {
      const { customerType, priorityLabel } = latest.current;
      cxTracker.trackEvent({
        ...getPageFields(),
        eventType: EVENT_TYPE.CU_EVENT,
        sectionName,
        customerType: withCustomer ? customerType : null,
        priorityLabel: withCustomer ? priorityLabel : null,
        ...fields,
      });
    };

    return { trackFunctionByEventType, trackFunctionBySectionName };
  });
  return trackFunctions;
}
