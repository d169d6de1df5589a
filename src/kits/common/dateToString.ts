const twoDigits = (value: number) => String(value).padStart(2, '0');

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
  MM: (date) => twoDigits(date.getMonth() + 1),
  dd: (date) => twoDigits(date.getDate()),
  d: (date) => String(date.getDate()),
  HH: (date) => twoDigits(date.getHours()),
  hh: (date) => twoDigits(date.getHours() % 12 || 12),
  mm: (date) => twoDigits(date.getMinutes()),
  ss: (date) => twoDigits(date.getSeconds()),
  x: (date) => String(date.getTime()),
};

/** Making a formatter costs far more than using it, and a calendar asks for the same few all the time. */
const formatters = new Map<string, Intl.DateTimeFormat>();

/** A server may name a language that no formatter takes. */
function createFormatter(locale: string, fields: Intl.DateTimeFormatOptions) {
  const format = { ...fields, timeZone: 'UTC' };
  try {
    return new Intl.DateTimeFormat(locale.replace('_', '-'), format);
  } catch {
    return new Intl.DateTimeFormat('en', format);
  }
}

/**
 * The moment at which clocks in UTC show what the date shows here. On phones a formatter and a date may differ about
 * the time here: after a flight, and in years when a country's clocks went otherwise.
 */
const asShownHere = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes());

function formatterOf(
  fields: string,
  locale: string,
  format: Intl.DateTimeFormatOptions = nameFormats[fields],
): Intl.DateTimeFormat {
  const name = `${fields} ${locale}`;
  const formatter = formatters.get(name) ?? createFormatter(locale, format);
  formatters.set(name, formatter);
  return formatter;
}

/** Chinese, Japanese and Korean write year, month and day in one order, however a pattern has them. */
export const isYearFirst = (locale: string) => /^(zh|ja|ko)/.test(locale);
const dayWithNamedMonth = /(iiii?, )?dd? MMMM?( yyyy)?|MMMM? yyyy/;

const writeYearFirst = (date: Date, fields: string, locale: string) =>
  formatterOf(fields, locale, {
    year: fields.includes('yyyy') ? 'numeric' : undefined,
    month: 'long',
    day: fields.includes('d') ? 'numeric' : undefined,
    weekday: fields.includes('iii') ? 'short' : undefined,
  }).format(asShownHere(date));

/** Writes a date by a pattern such as "d MMMM yyyy". Years are those of the common calendar in every language. */
export function dateToString(
  date: Date,
  pattern: string,
  { locale = 'en' }: { locale?: string } = {},
): string {
  const rest = isYearFirst(locale)
    ? pattern.replace(dayWithNamedMonth, (fields) => writeYearFirst(date, fields, locale))
    : pattern;
  return rest.replace(/([a-zA-Z])\1*/g, (field) => {
    if (field in numberFields) return numberFields[field](date);
    // Newer systems put a narrow space, which few typefaces hold, between the time and "PM".
    if (field in nameFormats) {
      return formatterOf(field, locale).format(asShownHere(date)).replace('\u202f', ' ');
    }
    return field;
  });
}
