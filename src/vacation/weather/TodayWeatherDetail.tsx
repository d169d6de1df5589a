/*
 * Shows today's weather at the top of the tray: the date, the icon and phrase for the present part
 * of the day, and the highest and lowest temperatures. It also supplies the text of today's date
 * that the widget puts on its chip, so both word it alike.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { CdnImage } from '@/shared/images/CdnImage';
import type { DailyWeatherEntry } from './weatherRecords';
import { getCurrentWeather, roundTemperature } from './weatherUtils';

interface TodayWeatherDetailProps {
  /**
   * Its hour counts as well as its day, since it decides between the daytime and the evening
   * weather.
   */
  date: Date;
  weather: DailyWeatherEntry;
}

/** "Today, 5 Mar". */
export const getTodayText = (date: Date): string =>
  `${getText('vacation_destination_weather_today_text')}, ${dateUtils.formatDate(date, 'd MMM')}`;

export function TodayWeatherDetail({ date, weather }: TodayWeatherDetailProps) {
  // Before 19:00 this is the daytime part, from 19:00 on the evening one. The empty object lets
  // the temperatures show even when the entry lacks that part.
  const { iconUrl, phrase } = getCurrentWeather(date, weather) ?? {};
  const { maxTemp, minTemp } = weather.temperatureRange;
  // These texts are also the keys of their elements below. The label in front keeps them apart
  // when both ends round to the same number, as 30.6 and 31.2 both do to 31.
  const temperatures = [
    `${getText('vacation_destination_weather_high_temperature_text')} ${roundTemperature(maxTemp.c)}°`,
    `${getText('vacation_destination_weather_low_temperature_text')} ${roundTemperature(minTemp.c)}°`,
  ];
  return (
    <View style={styles.today}>
      <ZNKText variant="ui-small" ink="secondary">
        {getTodayText(date)}
      </ZNKText>
      <View style={styles.row}>
        <CdnImage source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />
        <View style={styles.texts}>
          <View style={styles.temperatures}>
            {temperatures.map((text) => (
              <ZNKText key={text} variant="title-3">
                {text}
              </ZNKText>
            ))}
          </View>
          <ZNKText variant="ui-small" ink="secondary">
            {phrase}
          </ZNKText>
        </View>
      </View>
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  today: { gap: spacing.xs, padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  icon: { width: 46, height: 35 },
  texts: { flex: 1 },
  temperatures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s },
});
