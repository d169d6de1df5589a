import type { ClaimHistoryPeriod } from '@/insurance/claim/read/claimRecords';
import { dateUtils } from '@/shared/dates/dateUtils';
import { dateToYearMonthDay } from '@/shared/forms/bookingFormUtils';

export const FILTER_TYPE = { PAST_180: 'PAST_180', OTHER: 'OTHER' } as const;

export type FilterType = keyof typeof FILTER_TYPE;

/** The dates count only for the type "OTHER". */
export interface ClaimHistoryFilterValue {
  type: FilterType;
  from: Date;
  to: Date;
}

export const getPast180Days = () => ({ from: dateUtils.getDaysFromNow(-180), to: new Date() });

export const toPeriod = ({ from, to }: { from: Date; to: Date }): ClaimHistoryPeriod => ({
  startDate: dateToYearMonthDay(from),
  endDate: dateToYearMonthDay(to),
});
