import { dateUtils } from '@/shared/dates/dateUtils';
import { readDate } from '@/shared/dates/readDate';

/** When something was posted, for whoever reads it at another time: "9 Mar", or "9 Mar 2025" in another year. */
export function convertDate(now: number, postedTime: number | string): string {
  const posted = readDate(postedTime);
  const isThisYear = posted.getFullYear() === new Date(now).getFullYear();
  return dateUtils.formatDate(posted, isThisYear ? 'd MMM' : 'd MMM yyyy');
}
