import { CC_ACTION_CATEGORY, EVENT_SOURCE, EVENT_TYPE, PAGE_NAME } from '@/cx/shared/cxConstants';
import { trackFunction } from '@/cx/shared/cxTracker';
import { safeAwait } from '@/platform/safeAwait';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { MinimizedCallState } from './MinimizedCallContext';

interface CallAction {
  actionCategory: string;
  actionName: string;
  actionLabel?: string;
}

const pageName = PAGE_NAME.IN_APP_CALL;

export function trackCallAction(action: CallAction): void {
  trackFunction({ pageName, eventType: EVENT_TYPE.CC_EVENT, eventSpec: { ...action } });
}

export const trackSurveySubmission = () =>
  trackCallAction({
    actionCategory: CC_ACTION_CATEGORY.SURVEY_CALL,
    actionName: EVENT_SOURCE.CLICK_EVENT,
    actionLabel: EVENT_SOURCE.SUBMIT_EVENT,
  });

/** Tells which booking, case and customer a call belongs to, and what the customer answered about it. */
export async function trackCallProperties(
  { bookingId, sfCaseNumber }: Pick<MinimizedCallState, 'bookingId' | 'sfCaseNumber'>,
  answer?: object,
): Promise<void> {
  // Null for somebody who isn't logged in.
  const [profileId] = await safeAwait(UserProviderModule.getUserProfileIdAsync());
  trackFunction({
    pageName,
    eventType: EVENT_TYPE.CC_EVENT_PROPERTIES_IN_APP_CALL,
    eventSpec: {
      bookingId: bookingId ? String(bookingId) : null,
      salesforce: JSON.stringify({ caseNumber: sfCaseNumber.split('_')[1] || null }),
      profileId,
      ...(answer && { survey: JSON.stringify(answer) }),
    },
  });
}
