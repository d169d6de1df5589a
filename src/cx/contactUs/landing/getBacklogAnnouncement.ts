import type { ContactUsData, TextsByKey } from '@/cx/contactUs/data/contactUsData';
import { USER_ACCESS } from '@/cx/shared/cxConstants';

/** Tells customers that answers take long; priority customers have a notice of their own. */
export function getBacklogAnnouncement(data?: ContactUsData, texts: TextsByKey = {}) {
  const { enableAnnouncement = false, enableVIPAnnouncement = false } =
    data?.contentFeatureControl?.backlogAnnouncement ?? {};
  const isPriority = data?.userAccessValue?.routingAccess === USER_ACCESS.PRIORITY_CONTACT_US;
  const page = isPriority ? 'VIPBacklogAnnouncement' : 'BacklogAnnouncement';
  return {
    isEnabled: isPriority ? enableVIPAnnouncement : enableAnnouncement,
    title: texts[`${page}_Title`] ?? '',
    description: texts[`${page}_Description`] ?? '',
  };
}
