import { ScrollView, StyleSheet, View } from 'react-native';
import type { MonthHolidays } from '@/kits/common/calendar/createCalendarContexts';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { getFlatlistFormat } from './calendarUtils';

interface ZNKHolidayListProps {
  /** Those of one month: the names, by the day of the month. */
  holidayList: MonthHolidays;
}

export function ZNKHolidayList({ holidayList }: ZNKHolidayListProps) {
  const { lightNeutral } = useTheme();
  return (
    <View style={styles.strip}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {getFlatlistFormat(holidayList).map(({ key, value }) => (
          <View key={key} style={[styles.chip, { borderColor: lightNeutral }]}>
            <ZNKText variant="ui-small" ink="alert" style={styles.day}>
              {key}
            </ZNKText>
            <ZNKText variant="ui-small">{value.join(', ')}</ZNKText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const { border, spacing } = R;

const styles = StyleSheet.create({
  strip: { height: 28 },
  chip: {
    flexDirection: 'row',
    padding: spacing.xxs,
    marginLeft: spacing.s,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
  },
  day: { marginRight: spacing.xs },
});
