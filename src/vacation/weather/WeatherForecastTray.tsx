/*
 * Lays out the whole forecast in a bottom sheet: today in detail, a row for each later day, and
 * the provider as a link at the end. It works on an answer already fetched and sorted, and finds
 * today in it by the same date key that the request was made with. The owner holds the open state
 * and changes it through `onClose`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKLineDivider, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { dateUtils } from '@/shared/dates/dateUtils';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import { DailyWeatherRow } from './DailyWeatherRow';
import { TodayWeatherDetail } from './TodayWeatherDetail';
import { WeatherProviderAttribution } from './WeatherProviderAttribution';
import type { DailyWeatherAnswer } from './weatherRecords';
import { convertToDateKey } from './weatherUtils';

interface WeatherForecastTrayProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Rows appear in the order of the keys in `output`, so these must already run from the first day
   * to the last, as `sortDays` leaves them.
   */
  weekLongWeather: DailyWeatherAnswer;
  /**
   * Should be the date the forecast was requested for. With another one, the wrong day would be
   * taken for today and left out of the rows.
   */
  today: Date;
  onOpenProviderLink?: () => void;
}

export function WeatherForecastTray({
  isVisible,
  onClose,
  weekLongWeather: { info, output = {} },
  today,
  onOpenProviderLink,
}: WeatherForecastTrayProps) {
  const todayKey = convertToDateKey(today);
  // The backend goes by the place's clock, where it may still be yesterday.
  const yesterdayKey = convertToDateKey(dateUtils.subDays(today, 1));
  // Undefined when the answer has nothing for today; the detail is then left out, while the rows
  // still show.
  const todayWeather = output[todayKey];

  // The link is opened through `runAfterModalClose`, which is handed `onClose` along with the work
  // to do after it, so that the sheet is gone before another screen comes up.
  const openProvider = () =>
    interactionHelpers.runAfterModalClose(onClose, () => {
      // The press is reported even when there is no address to open, since the provider's name
      // alone is enough to show the link.
      if (info?.providerUrl) deepLinkOpener.openURL(info.providerUrl);
      onOpenProviderLink?.();
    });
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      title={getText('vacation_destination_weather_tray_title')}
      withCloseButton
    >
      <ScrollView style={styles.list}>
        {todayWeather && <TodayWeatherDetail date={today} weather={todayWeather} />}
        <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
        <ZNKText variant="title-3" style={styles.title}>
          {getText('vacation_destination_weather_tray_week_ahead_title')}
        </ZNKText>
        {Object.entries(output).map(
          ([day, weather]) =>
            weather &&
            day !== todayKey &&
            day !== yesterdayKey && <DailyWeatherRow key={day} dateKey={day} weather={weather} />,
        )}
        {info?.provider ? (
          <ZNKTouchableWrapper accessibilityRole="link" onPress={openProvider}>
            <View>
              <WeatherProviderAttribution
                providerName={info.provider}
                imageUrl={info.providerImageUrl}
              />
            </View>
          </ZNKTouchableWrapper>
        ) : null}
      </ScrollView>
    </BottomSheet>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  list: { flexShrink: 1, backgroundColor: color.uiLightPrimary },
  title: { paddingTop: spacing.m, paddingBottom: spacing.xs, paddingHorizontal: spacing.m },
});
