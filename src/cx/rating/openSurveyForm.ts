import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { DEEPLINK_AGENT_SURVEY } from './ratingConstants';

/** Opens a web form as a page of customer service. */
export function openSurveyForm(url: string, title: string): void {
  const query = `url=${encodeURIComponent(url)}&formTitle=${encodeURIComponent(title)}`;
  deepLinkOpener.openURL(`${DEEPLINK_AGENT_SURVEY}?${query}`);
}
