/*
 * Carries out two taps of the customer: sharing an article and opening the inbox. Both read what
 * they need from the page's route parameters and report the tap through `cxTracker`, adding the
 * page's `trackSpec` if there is one.
 */
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { shareService } from '@/shared/links/shareService';
import type { CompatNavigation } from '@/shared/navigation/types';
import {
  CLICK_ACTION,
  DEEPLINK_HELPCENTER,
  DEEPLINK_MYINBOX,
  EVENT_SOURCE,
  EVENT_TYPE,
  SECTION_NAME,
} from './cxConstants';
import { cxTracker } from './cxTracker';
import { generateShareableUrl, generateUrlWithQueryString } from './cxUrlHelpers';
import type { TrackSpec } from './trackPage';

type PageParams = Pick<CompatNavigation, 'getParam'>;

/** Shares the article that a page shows. */
export async function handleShareArticleDetail({ getParam }: PageParams): Promise<void> {
  // The parts of the slug become path segments: 'a+b+c' turns into 'a/b/c'.
  const slug = getParam<string>('slug', '').replaceAll('+', '/');
  const link = `${DEEPLINK_HELPCENTER}/${slug}?source=share_button`;
  shareService.share('', generateShareableUrl(link));
  // Sent without waiting for the outcome of sharing. `trackSpec` comes last, so its fields win
  // over those above; when undefined it adds nothing.
  cxTracker.trackEvent({
    type: cxTracker.TYPE,
    eventType: EVENT_TYPE.HCN_EVENT,
    pageName: getParam<string>('pageName', ''),
    deepLinkURL: getParam<string>('deepLinkURL', ''),
    eventSource: EVENT_SOURCE.CLICK,
    actionCategory: CLICK_ACTION.SHARE,
    articleTitle: getParam<string>('title', ''),
    ...getParam<TrackSpec | undefined>('trackSpec'),
  });
}

/** Opens the customer's messages with customer service. */
export function openMyInbox({ getParam }: PageParams): void {
  // Here `trackSpec` stands before `eventSource` and `deepLinkURL`, so it can't replace these two.
  cxTracker.trackEvent({
    type: cxTracker.TYPE,
    eventType: EVENT_TYPE.CU_EVENT,
    sectionName: SECTION_NAME.HOME,
    ...getParam<TrackSpec | undefined>('trackSpec'),
    eventSource: EVENT_SOURCE.CLICK_MY_INBOX,
    deepLinkURL: getParam<string>('deepLinkURL', ''),
  });
  deepLinkOpener.openURL(
    generateUrlWithQueryString(DEEPLINK_MYINBOX, { source: 'contact_us_landing_page' }),
  );
}
