import { generateUrlWithQueryString } from '@/cx/shared/cxUrlHelpers';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { DEEPLINK_AGENT_SURVEY } from './ratingConstants';

/** Opens a web form as a page of customer service. */
export function openSurveyForm(url: string, title: string): void {
  deepLinkOpener.openURL(
    generateUrlWithQueryString(DEEPLINK_AGENT_SURVEY, { url, formTitle: title }),
  );
}
