import { ZNKTimeUtil } from './ZNKTimeUtil';

const { padNumber } = ZNKTimeUtil;

const nameFormats: Record<string, Intl.DateTimeFormatOptions> = {
  MMMM: { month: 'long' },
  MMM: { month: 'short' },
  iiii: { weekday: 'long' },
  iii: { weekday: 'short' },
  p: { hour: 'numeric', minute: '2-digit' },
};

/** Read from the date itself, so that every language counts its years alike. */
const numberFields: Record<string, (date: Date) => string> = {
  yyyy: (date) => String(date.getFullYear()),
  MM: (date) => padNumber(date.getMonth() + 1),
  dd: (date) => padNumber(date.getDate()),
  d: (date) => String(date.getDate()),
  HH: (date) => padNumber(date.getHours()),
  hh: (date) => padNumber(date.getHours() % 12 || 12),
  mm: (date) => padNumber(date.getMinutes()),
  ss: (date) => padNumber(date.getSeconds()),
  x: (date) => String(date.getTime()),
};

/** Making a formatter costs far more than using it, and a calendar asks for the same few all the time. */
const formatters = new Map<string, Intl.DateTimeFormat>();

function formatterOf(field: string, locale: string): Intl.DateTimeFormat {
  const name = `${field} ${locale}`;
  let formatter = formatters.get(name);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat(locale.replace('_', '-'), nameFormats[field]);
    formatters.set(name, formatter);
  }
  return formatter;
}

function dateToString(
  date: Date,
  pattern: string,
  { locale = 'en' }: { locale?: string } = {},
): string {
  return pattern.replace(/([a-zA-Z])\1*/g, (field) => {
    if (field in numberFields) return numberFields[field](date);
    // Newer systems put a narrow space, which few typefaces hold, between the time and "PM".
    if (field in nameFormats) {
      return formatterOf(field, locale).format(date).replace('\u202f', ' ');
    }
    return field;
  });
}

export const ZNKDateUtil = {
  dateToString,
  isToday: (date: Date) => date.toDateString() === new Date().toDateString(),
  isEqual: (date: Date, other: Date) => date.getTime() === other.getTime(),
  isBefore: (date: Date, other: Date) => date.getTime() < other.getTime(),
  isAfter: (date: Date, other: Date) => date.getTime() > other.getTime(),
};
