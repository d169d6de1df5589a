import { getText, type TextKey } from '@/localisation/i18nFacade';

export interface YearMonthDay {
  year: number;
  /** From 1. */
  month: number;
  day: number;
}

export interface HourMinute {
  hour: number;
  minute: number;
}

type YearMonthDayHourMinute = YearMonthDay & HourMinute;

export interface SpecificDate {
  monthDayYear: YearMonthDay;
  hourMinute: HourMinute;
}

type Given<Value> = Value | null | undefined;

const toDate = (day: Given<YearMonthDay>, time: Given<HourMinute>) => {
  const parts = [day?.year, day?.month, day?.day, time?.hour, time?.minute];
  const [year, month, date, hour, minute] = parts.map((part) => Number(part ?? Number.NaN));
  return new Date(year, month - 1, date, hour, minute);
};

/** A field that nobody has filled has no record, and servers leave parts of one out: neither tells a date. */
const unlessInvalid = (date: Date) => (Number.isNaN(date.getTime()) ? undefined : date);

export const yearMonthDayToDate = (day: Given<YearMonthDay>) =>
  unlessInvalid(toDate(day, { hour: 0, minute: 0 }));

export const specificDateToDate = (moment: Given<SpecificDate>) =>
  unlessInvalid(toDate(moment?.monthDayYear, moment?.hourMinute));

/** An invalid date where something is missing. */
export const yearMonthDayHourMinuteToDate = (time: YearMonthDayHourMinute) => toDate(time, time);

const toYearMonthDay = (date: Date): YearMonthDay => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

type Conversion<From, To> = <Value extends Given<From>>(
  given: Value,
) => Value extends From ? To : undefined;

const whereGiven = <From, To>(convert: (from: From) => To) =>
  ((given: Given<From>) => (given ? convert(given) : undefined)) as Conversion<From, To>;

export const dateToYearMonthDay = whereGiven(toYearMonthDay);

export const dateToSpecificDate = whereGiven(
  (date: Date): SpecificDate => ({
    monthDayYear: toYearMonthDay(date),
    hourMinute: { hour: date.getHours(), minute: date.getMinutes() },
  }),
);

const SALUTATIONS = new Map<string, TextKey>([
  ['MR', 'trip_booking_form_salutation_mr'],
  ['MRS', 'trip_booking_form_salutation_mrs'],
  ['MISS', 'trip_booking_form_salutation_miss'],
]);

const TRAVELER_TYPES = new Map<string, TextKey>([
  ['ADULT', 'ins_adult'],
  ['CHILD', 'ins_child'],
  ['INFANT', 'ins_infant'],
]);

const textOf = (keys: Map<string, TextKey>) => (code?: string) => {
  const key = keys.get(code ?? '');
  return key ? getText(key) : '';
};

export const getSalutationText = textOf(SALUTATIONS);
export const getTravelerTypeText = textOf(TRAVELER_TYPES);

/** A deep copy without what is null: servers describe a field that is not set that way. */
export function removeNullProperties<Value extends object>(value: Value): Value {
  const clean = (member: unknown) =>
    typeof member === 'object' && member !== null ? removeNullProperties(member) : member;

  if (Array.isArray(value)) {
    return value.filter((element) => element !== null).map(clean) as unknown as Value;
  }
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== null)
      .map(([name, member]) => [name, clean(member)]),
  ) as Value;
}

export const getRandomNumber = (base = 0, count = 1000) => Math.floor(base + Math.random() * count);

export const getRandomString = () => Math.random().toString(36).slice(2);
