import { type ComponentProps, useContext } from 'react';
import * as newer from '@/kits/kz/calendar/calendarContexts';
import { KZCalendar as Newer } from '@/kits/kz/calendar/KZCalendar';
import { inEarlierEdition } from '../theme/inEarlierEdition';
import { earlierCalendar } from './calendarContexts';

const Calendar = inEarlierEdition(Newer);

/** Picks a date, or a range of dates when `date` is a list. Only this edition's providers tell it of single days. */
export function KZCalendar(props: ComponentProps<typeof Newer>) {
  return (
    <newer.TodayProvider value={useContext(earlierCalendar.TodayContext)}>
      <newer.HolidayConfigProvider value={earlierCalendar.useHolidayConfig()}>
        <newer.DateConfigProvider value={earlierCalendar.useDateConfig()}>
          <newer.LegendConfigProvider value={earlierCalendar.useLegendConfig()}>
            <Calendar {...props} />
          </newer.LegendConfigProvider>
        </newer.DateConfigProvider>
      </newer.HolidayConfigProvider>
    </newer.TodayProvider>
  );
}
