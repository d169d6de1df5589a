/** A request to one address of the backend: what the screens send, and what they read of the answer. */
export interface Endpoint {
  data?: object;
  answer: unknown;
}

/** What a sample answer may depend on. */
export interface SampleRequest<
  Asked extends Endpoint = Endpoint,
  Memory extends object = Record<string, unknown>,
> {
  data: Asked extends { data: infer Data } ? Data : Record<string, unknown>;
  /** Whose life the backend tells of, by the name in the page's address. Usually empty. */
  customer: string;
  /** The customer's country, such as "ID". */
  country: string;
  /** The files that came with an upload. */
  files: UploadedFile[];
  /** What follows the folder of an `any.ts` in the path; else empty. */
  rest: string;
  /** How often this page has asked the same address before. */
  times: number;
  /** Kept for as long as the page is open, and shared by all samples. */
  memory: Partial<Memory>;
  /** Reads the JSON file of this name in the folder that is named as the sample is. */
  read: (name: string) => Asked['answer'] | undefined;
}

export interface UploadedFile {
  /** The form's field that holds it. */
  field: string;
  name: string;
  type: string;
}

/** A status with which the backend refuses, and what it says beside. */
export interface Refusal {
  refusedWith: number;
  body: object;
}

/** Gives the answer's record, or the status with which the backend refuses; without either it knows no answer. */
export type Sample<
  Asked extends Endpoint = Endpoint,
  Memory extends object = Record<string, unknown>,
> = (request: SampleRequest<Asked, Memory>) => Asked['answer'] | Refusal | number | undefined;

/** Declares a sample answer, which must have all that the screens read of it. */
export const sample = <
  Asked extends Endpoint = Endpoint,
  Memory extends object = Record<string, unknown>,
>(
  answer: Sample<Asked, Memory>,
): Sample<Asked, Memory> => answer;

/** The day that is so many days from today, such as "2026-03-09". */
export function dayFromToday(days: number): string {
  const day = new Date();
  day.setDate(day.getDate() + days);
  const twoDigits = (number: number) => `${number}`.padStart(2, '0');
  return [day.getFullYear(), twoDigits(day.getMonth() + 1), twoDigits(day.getDate())].join('-');
}

/** The same day as most requests and answers write it: `{ year: 2026, month: 3, day: 9 }`. */
export function dayAsRecord(days: number) {
  const [year, month, day] = dayFromToday(days).split('-').map(Number);
  return { year, month, day };
}

/** The same day as a traveller reads it, such as "Mon, 9 Mar 2026". */
export function dayInWords(days: number): string {
  const day = new Date(`${dayFromToday(days)}T00:00`);
  const [weekday, month, date, year] = day.toDateString().split(' ');
  return `${weekday}, ${Number(date)} ${month} ${year}`;
}

/** One page of a list. The first page has the number 1. */
export const pageOf = <Item>(items: Item[], number: number, size: number): Item[] =>
  items.slice((number - 1) * size, number * size);
