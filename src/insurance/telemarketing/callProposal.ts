import phoneStorage from '@react-native-async-storage/async-storage';
import { isRecord } from '@/platform/isRecord';
import { dateUtils } from '@/shared/dates/dateUtils';
import { withinTimeLimit } from '@/shared/store/withinTimeLimit';
import { type PageIdentifier, STORAGE_KEY } from './telemarketingPageConstants';

const DAYS_OF_PEACE = 30;

/** Until when no call is offered on each kind of page. What can't be read counts as nothing. */
async function readMoments(): Promise<Record<string, unknown>> {
  try {
    const moments = JSON.parse((await withinTimeLimit(phoneStorage.getItem(STORAGE_KEY))) ?? '{}');
    return isRecord(moments) ? moments : {};
  } catch {
    return {};
  }
}

/** Whether a page may offer a call now. If so, pages of its kind offer none for the next thirty days. */
export async function takeCallProposal(page: PageIdentifier): Promise<boolean> {
  const moments = await readMoments();
  const until = moments[page];
  if (typeof until === 'string' && Date.now() <= new Date(until).getTime()) return false;

  const next = { ...moments, [page]: dateUtils.getDaysFromNow(DAYS_OF_PEACE) };
  await withinTimeLimit(phoneStorage.setItem(STORAGE_KEY, JSON.stringify(next))).catch(() => {
    // The call is offered all the same.
  });
  return true;
}
