import { isRecord } from '@/platform/isRecord';
import { readNumber } from './components/readNumber';

/** A time of day, counted from 0 to 23 hours. */
export interface TimeObject {
  hour: number;
  minute: number;
}

/** Whether a record names a time in full. */
export const isTimeObject = (value: unknown): boolean =>
  isRecord(value) && [value.hour, value.minute].every((part) => readNumber(part) !== undefined);

/** Today at that time. It is the same one all day, so that a picker keeps what is being chosen. */
export const objectToTime = (value: unknown): Date | undefined => {
  if (!isTimeObject(value)) return undefined;
  const { hour, minute } = value as TimeObject;
  const time = new Date();
  time.setHours(hour, minute, 0, 0);
  return time;
};

export const timeToObject = (time: Date): TimeObject => ({
  hour: time.getHours(),
  minute: time.getMinutes(),
});
