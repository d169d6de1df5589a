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

export type YearMonthDayHourMinute = YearMonthDay & HourMinute;

export interface SpecificDate {
  monthDayYear: YearMonthDay;
  hourMinute: HourMinute;
}

/** Fields that a traveller has not filled yet have no record, and so no date either. */
type Conversion<From, To> = <Given extends From | null | undefined>(
  given: Given,
) => Given extends From ? To : undefined;

const whereGiven = <From, To>(convert: (from: From) => To) =>
  ((given?: From | null) => (given ? convert(given) : undefined)) as Conversion<From, To>;

const MIDNIGHT: HourMinute = { hour: 0, minute: 0 };

const toDate = ({ year, month, day }: YearMonthDay, { hour, minute }: HourMinute) =>
  new Date(year, month - 1, day, hour, minute);

const toYearMonthDay = (date: Date): YearMonthDay => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

export const yearMonthDayToDate = whereGiven((day: YearMonthDay) => toDate(day, MIDNIGHT));

export const dateToYearMonthDay = whereGiven(toYearMonthDay);

export const yearMonthDayHourMinuteToDate = whereGiven((time: YearMonthDayHourMinute) =>
  toDate(time, time),
);

export const specificDateToDate = whereGiven(({ monthDayYear, hourMinute }: SpecificDate) =>
  toDate(monthDayYear, hourMinute),
);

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
