/*
 * Draws one line of the forecast list: the icon on the left, then the date with the rounded
 * highest and lowest temperatures, and the phrase below them. It fetches and filters nothing
 * itself, so the day it is given must already have its temperatures.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { dateUtils } from '@/shared/dates/dateUtils';
import { CdnImage } from '@/shared/images/CdnImage';
import type { DailyWeatherEntry } from './weatherRecords';
import { roundTemperature } from './weatherUtils';

interface DailyWeatherRowProps {
  /** The day, such as "2027-03-05". */
  dateKey: string;
  /**
   * Its `temperatureRange` must hold both ends, as a missing one would throw at `.c`. `sortDays`
   * in the requests drops days without them.
   */
  weather: DailyWeatherEntry;
}

export function DailyWeatherRow({ dateKey, weather }: DailyWeatherRowProps) {
  // A coming day is told by its daytime weather alone, whatever the hour is now. Without that part
  // the temperatures still show.
  const { dayWeather, temperatureRange } = weather;
  const { maxTemp, minTemp } = temperatureRange;
  return (
    <View style={styles.row}>
      <CdnImage source={{ uri: dayWeather?.iconUrl }} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <ZNKText variant="ui-small" style={styles.date}>
            {dateUtils.formatDate(dateUtils.parseToDate(dateKey), 'iiii, d MMM')}
          </ZNKText>
          <ZNKText variant="ui-small">{`${roundTemperature(maxTemp.c)}°`}</ZNKText>
          <ZNKText variant="ui-small" ink="secondary">
            {`${roundTemperature(minTemp.c)}°`}
          </ZNKText>
        </View>
        <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
          {dayWeather?.phrase}
        </ZNKText>
      </View>
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.m,
  },
  icon: { width: 40, height: 24 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', gap: spacing.xs },
  date: { flex: 1 },
});
