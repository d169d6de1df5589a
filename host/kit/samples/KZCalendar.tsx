/*
 * Draws the calendar with one date, with a range and with two months in view. The providers around
 * the samples hand down today, holidays, legends and per-day settings, so all three calendars
 * share them without props. The dates are fixed, which keeps the drawing the same whatever day it
 * is.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  BottomItemTypeList,
  DateConfigProvider,
  HolidayConfigProvider,
  KZCalendar,
  LegendConfigProvider,
  TodayProvider,
} from '@/kits/kz';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';

const today = new Date(2026, 7, 12);
/**
 * Date counts months from 0, so this runs from 3 August 2026 to 20 July 2028, while the tables
 * below count from 1 and call August 8.
 */
const span = { minDate: new Date(2026, 7, 3), maxDate: new Date(2028, 6, 20) };

const holidays = {
  2026: { 8: { 17: ['Hari Kemerdekaan'], 25: ['Maulid Nabi', 'Cuti bersama'] } },
};

/**
 * One legend per marker type, with the type's own name as its text.
 */
const legends = {
  2026: { 8: BottomItemTypeList.map((legendType) => ({ legendType, definition: legendType })) },
};

/**
 * Days 5 to 9 show a marker each, 13 is disabled but has a text, 14 sets its own ink, and 15 is
 * still loading.
 */
const days = {
  2026: {
    8: {
      5: { bottom: { type: 'bar' as const } },
      6: { bottom: { type: 'dot' as const } },
      7: { bottom: { type: 'circle' as const } },
      8: { bottom: { type: 'triangle' as const } },
      9: { bottom: { type: 'cross' as const } },
      13: { disabled: true, bottom: { item: '90K' } },
      14: { bottom: { item: '120K', ink: 'KZStyleTextInkPrice' as const } },
      15: { bottom: { loading: true } },
    },
  },
};

/**
 * Holds its own date, so that its two uses are picked from independently.
 */
function SingleDate({ numberOfRenderedMonth = 1 }) {
  const [date, setDate] = useState(new Date(2026, 7, 20));
  return (
    <KZCalendar
      {...span}
      date={date}
      onChange={setDate}
      numberOfRenderedMonth={numberOfRenderedMonth}
      width={328}
      locale={getLanguage()}
      autoScrollToSelectedDate
    />
  );
}

export default function KZCalendarSamples() {
  return (
    <TodayProvider value={today}>
      <HolidayConfigProvider value={holidays}>
        <LegendConfigProvider value={legends}>
          <DateConfigProvider value={days}>
            <Sample label="one date, side by side">
              <SingleDate />
            </Sample>
            <Sample label="a range, one under another">
              <View style={{ height: 560 }}>
                <KZCalendar
                  {...span}
                  date={[new Date(2026, 7, 28), new Date(2026, 9, 3)]}
                  onChange={() => {}}
                  variant="vertical"
                  width={328}
                  locale={getLanguage()}
                />
              </View>
            </Sample>
            <Sample label="two months in view">
              <SingleDate numberOfRenderedMonth={2} />
            </Sample>
          </DateConfigProvider>
        </LegendConfigProvider>
      </HolidayConfigProvider>
    </TodayProvider>
  );
}
