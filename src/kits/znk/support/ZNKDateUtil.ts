import { dateToString } from '@/kits/common/dateToString';

export const ZNKDateUtil = {
  dateToString,
  isToday: (date: Date) => date.toDateString() === new Date().toDateString(),
  isEqual: (date: Date, other: Date) => date.getTime() === other.getTime(),
  isBefore: (date: Date, other: Date) => date.getTime() < other.getTime(),
  isAfter: (date: Date, other: Date) => date.getTime() > other.getTime(),
};
