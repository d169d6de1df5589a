import { isRecord } from '@/platform/isRecord';
import { readNumber } from './components/readNumber';

/** A calendar day as forms hold it and servers send it. January is month 1. */
export interface DateObject {
  year: number;
  month: number;
  day: number;
}

/** Whether a record names a day in full. */
export const isDateObject = (value: unknown): boolean =>
  isRecord(value) &&
  [value.year, value.month, value.day].every((part) => readNumber(part) !== undefined);

/** That day's midnight here. */
export const objectToDate = (value: unknown): Date | undefined => {
  if (!isDateObject(value)) return undefined;
  const { year, month, day } = value as DateObject;
  return new Date(year, month - 1, day);
};

export const dateToObject = (date?: Date | null): DateObject | undefined =>
  date ? { month: date.getMonth() + 1, day: date.getDate(), year: date.getFullYear() } : undefined;
