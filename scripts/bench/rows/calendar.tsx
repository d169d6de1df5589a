/*
 * Compares two calendars of the app with CalendarList from react-native-calendars, each over the
 * same two years and at the same width. An opener mounts a calendar in a fresh element and times
 * it until its first month is in view; comparePicking keeps two calendars open and times the
 * marking of a new day. The calendars share the variable pick, which holds the date setter of the
 * screen rendered last, so it has to be read right after an opening.
 */
import { type ComponentType, useState } from 'react';
import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';
import { CalendarList } from 'react-native-calendars';
import { KZCalendar } from '@/kits/kz';
import { ZNKCalendarV2 } from '@/kits/znk';
import { type Row, ratio } from '../measure';

const WIDTH = 390;
const HEIGHT = 844;
const OPENINGS = 31;
const PICKS = 61;

const minDate = new Date(2026, 0, 1);
const maxDate = new Date(2027, 11, 31);

interface CalendarProps {
  date: Date;
  onChange: (date: Date) => void;
}

/**
 * Uses the local parts of the date, as minDate and maxDate are local midnights. Going through UTC
 * would turn 1 January 2026 into 2025-12-31 anywhere east of Greenwich.
 */
const textOf = (date: Date) => {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((part) =>
    String(part).padStart(2, '0'),
  );
  return `${date.getFullYear()}-${month}-${day}`;
};

const CalendarV2 = (props: CalendarProps) => (
  <ZNKCalendarV2 {...props} minDate={minDate} maxDate={maxDate} width={WIDTH} />
);

const CalendarKZ = (props: CalendarProps) => (
  <KZCalendar {...props} minDate={minDate} maxDate={maxDate} width={WIDTH} />
);

/**
 * The range counts months from January 2026: none before it and 23 after it reach December 2027,
 * the month of maxDate. The library counts months from 1 and Date from 0, hence month - 1.
 */
const Rival = ({ date, onChange }: CalendarProps) => (
  <CalendarList
    horizontal
    pagingEnabled
    calendarWidth={WIDTH}
    current={textOf(minDate)}
    minDate={textOf(minDate)}
    maxDate={textOf(maxDate)}
    pastScrollRange={0}
    futureScrollRange={23}
    markedDates={{ [textOf(date)]: { selected: true } }}
    onDayPress={({ year, month, day }) => onChange(new Date(year, month - 1, day))}
  />
);

/**
 * A message gives way to the browser's other tasks, which a resolved promise alone would not, and
 * it isn't held back by the minimum delay that browsers put on nested timers.
 */
const nextTask = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => resolve();
    port2.postMessage(undefined);
  });

/** Whether the 15th of a month is in view. */
const isMonthShown = (view: HTMLElement) =>
  Array.from(view.querySelectorAll('*')).some((node) => {
    // Only an element without children counts, so that a week or month around the day doesn't
    // match. Months may be drawn beside the visible one: a 15th whose left edge is at 390 or more
    // belongs to a page further right.
    if (node.childElementCount > 0 || node.textContent !== '15') return false;
    const { left, width } = node.getBoundingClientRect();
    return width > 0 && left >= 0 && left < WIDTH;
  });

let pick = (_: Date) => {};

/** Opens a calendar of two years, and resolves when its first month is there. */
const opener = (name: string, Calendar: ComponentType<CalendarProps>) => {
  function Screen() {
    const [date, setDate] = useState(minDate);
    pick = setDate;
    return <Calendar date={date} onChange={setDate} />;
  }
  AppRegistry.registerComponent(name, () => Screen);
  return async () => {
    const view = document.body.appendChild(document.createElement('div'));
    view.style.cssText = `display: flex; width: ${WIDTH}px; height: ${HEIGHT}px`;
    const start = performance.now();
    const application = AppRegistry.runApplication(name, { rootTag: view }) as unknown as {
      unmount(): void;
    };
    // The check reads positions and so forces layout, which makes layout part of the duration.
    while (!isMonthShown(view)) await nextTask();
    const duration = performance.now() - start;
    return {
      view,
      duration,
      async close() {
        application.unmount();
        view.remove();
        await new Promise((resolve) => setTimeout(resolve, 5));
      },
    };
  };
};

type Opener = ReturnType<typeof opener>;

const opening = (open: Opener) => async () => {
  const { duration, close } = await open();
  await close();
  return duration;
};

/** Picks one day after another, in calendars that have drawn all they want to. */
async function comparePicking(ours: Opener, rival: Opener) {
  const picker = async (open: Opener) => {
    const { view, close } = await open();
    // The next calendar to open overwrites pick, so this one keeps its own setter.
    const pickHere = pick;
    let day = 0;
    const pickNext = () => {
      // Runs from 1 to 28 and starts over, so each pick marks another day than the pick before.
      // All of them lie in January 2026, the month in view.
      day = (day % 28) + 1;
      const start = performance.now();
      flushSync(() => pickHere(new Date(2026, 0, day)));
      view.getBoundingClientRect();
      return performance.now() - start;
    };
    return { pickNext, close };
  };
  const pickers = [await picker(ours), await picker(rival)];
  await new Promise((resolve) => setTimeout(resolve, 1000));
  // Our calendar comes first, as the measure for the other: a result of 2 means that the rival
  // took twice as long, and atLeast: 1 asks that it be no faster.
  const result = await ratio(pickers[0].pickNext, pickers[1].pickNext, PICKS);
  for (const { close } of pickers) await close();
  return result;
}

/** How many times as long another calendar takes to its first month, and to mark a day that was picked. */
export default async function compareCalendars(): Promise<Row[]> {
  const rival = opener('Rival', Rival);
  const ours = {
    'calendar V2': opener('CalendarV2', CalendarV2),
    'the KZ calendar': opener('CalendarKZ', CalendarKZ),
  };
  const rows: Row[] = [];
  for (const [name, open] of Object.entries(ours)) {
    rows.push(
      {
        what: 'two years of react-native-calendars open in',
        times: await ratio(opening(open), opening(rival), OPENINGS),
        compared: `the time of ${name}`,
        atLeast: 1,
      },
      {
        what: 'and mark a picked day in',
        times: await comparePicking(open, rival),
        compared: `the time of ${name}`,
        atLeast: 1,
      },
    );
  }
  return rows;
}
