/*
 * Shows the calendar with one date and with a range. Today, the holidays and the details of single
 * days come from providers around both samples, not from props, so both calendars draw on the same
 * data.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  DateConfigProvider,
  HolidayConfigProvider,
  TodayProvider,
  ZNKCalendarV2,
} from '@/kits/znk';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';

/**
 * A fixed day, so the samples look the same whenever they are opened. Date counts months from 0,
 * which makes this 12 August 2026.
 */
const today = new Date(2026, 7, 12);
/**
 * Runs from 3 August 2026 to 20 July 2028, and both calendars take it as their bounds.
 */
const span = { minDate: new Date(2026, 7, 3), maxDate: new Date(2028, 6, 20) };

const holidays = { 2026: { 8: { 17: ['Hari Kemerdekaan'], 25: ['Maulid Nabi', 'Cuti bersama'] } } };

/**
 * Nested by year, month and day, with months counted from 1: the 8 here and the 7 in the dates
 * above are both August. `as const` keeps 'positive' a literal type.
 */
const days = {
  2026: {
    8: {
      13: { disabled: true },
      14: { top: { item: 'New' }, bottom: { item: '120K', ink: 'positive' as const } },
      15: { bottom: { loading: true } },
    },
  },
};

/**
 * Keeps the date in state, so a choice is shown. The range further down is fixed at 28 August to 3
 * October 2026, and its onChange does nothing.
 */
function SingleDate() {
  const [date, setDate] = useState(new Date(2026, 7, 20));
  return (
    <ZNKCalendarV2
      {...span}
      date={date}
      onChange={setDate}
      width={328}
      locale={getLanguage()}
      colorConfig={{ selectedDateBorderColor: '#FF5E1F' }}
    />
  );
}

export default function CalendarV2Samples() {
  return (
    <TodayProvider value={today}>
      <HolidayConfigProvider value={holidays}>
        <DateConfigProvider value={days}>
          <Sample label="one date, side by side">
            <SingleDate />
          </Sample>
          <Sample label="a range, one under another, weeks from Sunday">
            <View style={{ height: 480 }}>
              <ZNKCalendarV2
                {...span}
                date={[new Date(2026, 7, 28), new Date(2026, 9, 3)]}
                onChange={() => {}}
                variant="vertical"
                firstDay="sun"
                width={328}
                locale={getLanguage()}
              />
            </View>
          </Sample>
        </DateConfigProvider>
      </HolidayConfigProvider>
    </TodayProvider>
  );
}
