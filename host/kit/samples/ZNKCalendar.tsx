/*
 * Shows the calendar for a single day, paged sideways, and for a period, in a vertical list. Both
 * start from the same month, holidays and marked day.
 */
import { View } from 'react-native';
import { ZNKCalendar } from '@/kits/znk';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';

/**
 * Months count from 1 here, so 8 is August. The Date constructor counts from 0: new Date(2026, 7,
 * 5) is 5 August 2026, and new Date(2027, 1, 20) is 20 February 2027.
 */
const holidays = {
  2026: { 8: { 17: ['Hari Kemerdekaan'], 25: ['Maulid Nabi', 'Cuti bersama'] } },
};

const shared = {
  current: '2026-08-12',
  calendarWidth: 328,
  holidayObj: holidays,
  markedDates: { '2026-08-13': { disabled: true } },
};

export default function CalendarSamples() {
  return (
    <>
      <Sample label="one day, side by side: press one">
        <View style={{ height: 480 }}>
          <ZNKCalendar
            {...shared}
            variant={ZNKCalendar.VARIANTS.SINGLE_SELECT}
            horizontal
            pagingEnabled
            minDate={new Date(2026, 7, 5)}
            maxDate={new Date(2027, 1, 20)}
            locale={getLanguage()}
          />
        </View>
      </Sample>
      <Sample label="a period, one under another: press its first and its last day">
        <View style={{ height: 480 }}>
          <ZNKCalendar {...shared} firstDay={ZNKCalendar.CONST.SUNDAY} locale={getLanguage()} />
        </View>
      </Sample>
    </>
  );
}
