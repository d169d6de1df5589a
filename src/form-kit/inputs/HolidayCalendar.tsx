import { type ComponentProps, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { R, ZNKCalendar } from '@/kits/znk';
import type { AppDispatch } from '@/shared/store/createAppStore';
import type { FetchResult } from '@/shared/store/types';
import { actionFetchPublicHoliday, type PublicHolidays } from './calendarActions';

/** Two years, so that also what lies behind is marked. */
const MONTH_COUNT = 24;

type CalendarProps = ComponentProps<typeof ZNKCalendar>;

interface HolidayCalendarProps extends Omit<CalendarProps, 'holidayObj'> {
  /** The holidays are asked for anyway; the months are drawn only now. */
  show: boolean;
}

/** A calendar, month by month, that marks public holidays. Without an answer it goes without them. */
export function HolidayCalendar({ show, ...calendar }: HolidayCalendarProps) {
  const dispatch = useDispatch<AppDispatch>();
  const [holidays, setHolidays] = useState<CalendarProps['holidayObj']>();

  useEffect(() => {
    let isCurrent = true;
    const keep = (answer?: FetchResult<PublicHolidays>) => {
      if (isCurrent) setHolidays(answer?.result.data?.holidays ?? {});
    };
    const lastYear = new Date().getFullYear() - 1;
    dispatch(actionFetchPublicHoliday(lastYear, 1, MONTH_COUNT)).then(keep, () => keep());
    return () => {
      isCurrent = false;
    };
  }, [dispatch]);

  if (!show) return null;
  if (!holidays) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator color={R.color.uiBluePrimary} />
      </View>
    );
  }
  return (
    <ZNKCalendar
      variant={ZNKCalendar.VARIANTS.SINGLE_SELECT}
      horizontal
      pagingEnabled
      holidayObj={holidays}
      {...calendar}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
