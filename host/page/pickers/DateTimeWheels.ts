import type { DateTimeChoice } from '@/platform/dateTimePicker';
import { createWheel, type Wheel } from './createWheel';

const EARLIEST_YEAR = 1900;
const LATEST_YEAR = 2100;

const count = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
const twoDigits = (number: number) => `${number}`.padStart(2, '0');
const daysIn = (date: Date) => new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();

/** What a wheel turns. Its rows count from `first`. */
interface Part {
  label: string;
  first: (wheels: DateTimeWheels) => number;
  last: (wheels: DateTimeWheels) => number;
  read: (date: Date) => number;
  write: (date: Date, value: number) => void;
  print?: (value: number, locale: string) => string;
}

/** From the 31st one comes to the last day of a shorter month. */
function setMonth(date: Date, year: number, month: number): void {
  const day = date.getDate();
  date.setFullYear(year, month, 1);
  date.setDate(Math.min(day, daysIn(date)));
}

const parts: Record<string, Part> = {
  year: {
    label: 'Year',
    first: ({ minimumDate }) => minimumDate?.getFullYear() ?? EARLIEST_YEAR,
    last: ({ maximumDate }) => maximumDate?.getFullYear() ?? LATEST_YEAR,
    read: (date) => date.getFullYear(),
    write: (date, year) => setMonth(date, year, date.getMonth()),
  },
  month: {
    label: 'Month',
    first: () => 0,
    last: () => 11,
    read: (date) => date.getMonth(),
    write: (date, month) => setMonth(date, date.getFullYear(), month),
    print: (month, locale) =>
      new Date(2000, month, 1).toLocaleDateString(locale, { month: 'long' }),
  },
  day: {
    label: 'Day',
    first: () => 1,
    last: ({ value }) => daysIn(value),
    read: (date) => date.getDate(),
    write: (date, day) => date.setDate(day),
  },
  hour: {
    label: 'Hour',
    first: () => 0,
    last: () => 23,
    read: (date) => date.getHours(),
    write: (date, hour) => date.setHours(hour),
    print: twoDigits,
  },
  minute: {
    label: 'Minute',
    first: () => 0,
    last: () => 59,
    read: (date) => date.getMinutes(),
    write: (date, minute) => date.setMinutes(minute),
    print: twoDigits,
  },
};

/** The wheels with which a phone lets a date or a time be chosen. Each turn is told as a change. */
export class DateTimeWheels extends HTMLElement {
  mode: DateTimeChoice['mode'] = 'date';
  // Without a value a field isn't there yet, and React would set an attribute in its place.
  minimumDate: Date | undefined = undefined;
  maximumDate: Date | undefined = undefined;
  locale = 'en';
  private date = new Date();
  private wheels: [Part, Wheel][] = [];

  get value(): Date {
    return this.date;
  }

  set value(date: Date) {
    this.date = date;
    this.showDate();
  }

  set textColor(color: string) {
    this.style.color = color;
  }

  connectedCallback(): void {
    this.wheels = this.listParts().map((part) => [
      part,
      createWheel(part.label, (row) => this.turn(part, row)),
    ]);
    this.replaceChildren(...this.wheels.map(([, { element }]) => element));
    this.value = this.limit(this.date);
  }

  /** In the order in which the language writes them. */
  private listParts(): Part[] {
    const time = [parts.hour, parts.minute];
    if (this.mode === 'time') return time;
    const day = new Intl.DateTimeFormat(this.locale, { dateStyle: 'long' })
      .formatToParts()
      .flatMap(({ type }) => parts[type] ?? []);
    return this.mode === 'datetime' ? [...day, ...time] : day;
  }

  private showDate(): void {
    for (const [{ first, last, read, print = String }, wheel] of this.wheels) {
      const rows = count(first(this), last(this)).map((value) => print(value, this.locale));
      wheel.show(rows, read(this.date) - first(this));
    }
  }

  private turn({ first, write }: Part, row: number): void {
    const next = new Date(this.date);
    write(next, first(this) + row);
    this.value = this.limit(next);
    this.dispatchEvent(new Event('change'));
  }

  private limit(date: Date): Date {
    const { minimumDate = date, maximumDate = date } = this;
    if (date < minimumDate) return minimumDate;
    return date > maximumDate ? maximumDate : date;
  }
}

customElements.define('date-time-wheels', DateTimeWheels);
