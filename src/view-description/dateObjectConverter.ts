import { isRecord } from '@/platform/isRecord';

/** A calendar day as forms hold it and servers send it. January is month 1. */
export interface DateObject {
  year: number;
  month: number;
  day: number;
}

/** That day's midnight here. */
export const objectToDate = (value: unknown): Date | undefined => {
  if (!isRecord(value)) return undefined;
  const { year, month, day } = value as unknown as DateObject;
  return new Date(year, month - 1, day);
};

export const dateToObject = (date?: Date | null): DateObject | undefined =>
  date ? { month: date.getMonth() + 1, day: date.getDate(), year: date.getFullYear() } : undefined;
