import { dateUtils } from '@/shared/dates/dateUtils';

/** When something was posted, for whoever reads it at another time: "9 Mar", or "9 Mar 2025" in another year. */
export function convertDate(now: number, postedTime: number | string): string {
  const posted =
    typeof postedTime === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(postedTime)
      ? dateUtils.parseToDate(postedTime)
      : new Date(postedTime);
  const isThisYear = posted.getFullYear() === new Date(now).getFullYear();
  return dateUtils.formatDate(posted, isThisYear ? 'd MMM' : 'd MMM yyyy');
}
