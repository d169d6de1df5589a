const WEEKDAYS = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** One period for which a place is open. A day may have several. */
export interface OpeningHours {
  /** The weekday's English name in capitals, or its number from Sunday, which is 0. */
  openDay: string | number;
  /** "09:00" or "9:00". */
  openTime?: string;
  /** One that isn't later than the opening time is the next day's. */
  closeTime?: string;
  /** The place's offset from UTC, such as "+07:00". The first period speaks for all. */
  timeZone?: string;
}

interface OpeningState {
  isOpen: boolean;
  /**
   * "09:00 - 17:00": the period in which the place is open now, else the next one of today, else the last.
   * Nothing on a day on which it stays closed.
   */
  hours?: string;
  /** That period lasts the whole day. */
  isAllDay: boolean;
}

interface Period {
  day: number;
  /** Minutes since midnight; those of a closing time after midnight go on beyond the day. */
  opens: number;
  closes: number;
  hours: string;
}

const MINUTES_OF_DAY = 24 * 60;

/**
 * Whether a place is open, and its hours of today. It goes by the place's own clock, and by the phone's where
 * the place's offset isn't known. The opening and the closing minute count as open.
 */
export function getOpeningState(openingHours: OpeningHours[], now = new Date()): OpeningState {
  const { day, minute } = readClock(now, openingHours[0]?.timeZone);
  const periods = openingHours.flatMap((period) => readPeriod(period) ?? []);
  const today = periods
    .filter((period) => period.day === day)
    .sort((one, other) => one.opens - other.opens);
  const yesterday = periods
    .filter((period) => period.day === (day + 6) % 7)
    .find(({ closes }) => minute + MINUTES_OF_DAY <= closes);
  const current =
    today.find(({ opens, closes }) => minute >= opens && minute <= closes) ?? yesterday;
  const shown = current ?? today.find(({ opens }) => opens > minute) ?? today.at(-1);
  return {
    isOpen: current !== undefined,
    hours: shown?.hours,
    isAllDay: shown !== undefined && shown.closes - shown.opens >= MINUTES_OF_DAY - 1,
  };
}

function readClock(now: Date, timeZone = '') {
  const [, sign, hours, minutes] = /^([+-])(\d\d):(\d\d)$/.exec(timeZone) ?? [];
  if (!sign) return { day: now.getDay(), minute: now.getHours() * 60 + now.getMinutes() };
  const offset = Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes));
  const there = new Date(now.getTime() + offset * 60_000);
  return { day: there.getUTCDay(), minute: there.getUTCHours() * 60 + there.getUTCMinutes() };
}

/** Nothing for a period without a day or a time that can be read. */
function readPeriod({ openDay, openTime, closeTime }: OpeningHours): Period | undefined {
  const day = typeof openDay === 'number' ? openDay : WEEKDAYS.indexOf(openDay);
  const opens = readMinute(openTime);
  const closes = readMinute(closeTime);
  if (day < 0 || opens === undefined || closes === undefined) return undefined;
  return {
    day,
    opens,
    closes: closes > opens ? closes : closes + MINUTES_OF_DAY,
    hours: `${withTwoDigits(openTime)} - ${withTwoDigits(closeTime)}`,
  };
}

function readMinute(time = ''): number | undefined {
  const [, hours, minutes] = /^(\d{1,2}):(\d\d)$/.exec(time) ?? [];
  return hours ? Number(hours) * 60 + Number(minutes) : undefined;
}

const withTwoDigits = (time = '') => time.padStart(5, '0');
