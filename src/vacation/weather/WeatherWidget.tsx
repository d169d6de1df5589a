/*
 * Fetches a week of weather for a place and shows today's as a chip that opens the forecast tray.
 * One date, taken at mount, runs through everything: it starts the requested week, finds today's
 * entry in the answer, chooses between daytime and evening weather, and is handed on to the tray.
 * The tray gets the same answer as the chip, so opening it sends no further request.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { getTodayText } from './TodayWeatherDetail';
import { WeatherForecastTray } from './WeatherForecastTray';
import { fetchWeekLongLandmarkWeather, fetchWeekLongWeather } from './weatherRequests';
import { convertToDateKey, getCurrentWeather, roundTemperature } from './weatherUtils';

interface WeatherWidgetProps {
  geoId?: string | number;
  /** For a place that has no id. */
  location?: GeoPoint;
  /**
   * Called at each press of the chip, once the tray has been told to open.
   */
  onWidgetTap?: () => void;
  onOpenProviderLink?: () => void;
}

/** Today's weather in a few words, and the coming days behind a press. Without a forecast there is nothing. */
export function WeatherWidget({
  geoId,
  location,
  onWidgetTap,
  onOpenProviderLink,
}: WeatherWidgetProps) {
  // Kept in state because it is part of the query key. A new date at each render would make a new
  // key, and so a new request, each time.
  const [today] = useState(() => new Date());
  const [isOpen, setIsOpen] = useState(false);
  // The answer never goes stale while the widget is mounted, and `gcTime` of 0 drops it soon after
  // unmounting. The key holds the time to the millisecond, so a later mount asks afresh anyway.
  const { data, isLoading } = useQuery({
    queryKey: ['weather/daily', geoId ?? location, today],
    // An id wins over a location when both are given. The cast holds because the query is enabled
    // only if at least one of them is there.
    queryFn: () =>
      geoId === undefined
        ? fetchWeekLongLandmarkWeather(location as GeoPoint, today)
        : fetchWeekLongWeather(geoId, today),
    enabled: geoId !== undefined || location !== undefined,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });

  // A disabled query does not count as loading, so a widget with neither id nor location passes
  // this line and draws nothing.
  if (isLoading) return <View style={styles.placeholder} />;
  const entry = data?.output[convertToDateKey(today)];
  const weather = getCurrentWeather(today, entry);
  // A failed request ends here as well, having no data. So does an entry that lacks the present
  // part of the day: at 20:00 a day without `eveningWeather` hides the widget, even if later days
  // are known.
  if (!data || !entry || !weather) return null;

  const open = () => {
    setIsOpen(true);
    onWidgetTap?.();
  };
  return (
    <>
      <ZNKTouchableWrapper onPress={open}>
        <View style={styles.chip}>
          <CdnImage
            source={{ uri: weather.iconUrl }}
            accessibilityLabel={weather.phrase}
            resizeMode="contain"
            style={styles.icon}
          />
          <ZNKText variant="ui-small" ink="white" numberOfLines={1} style={styles.text}>
            <ZNKText variant="ui-small" ink="white" style={styles.temperature}>
              {`${roundTemperature(entry.temperatureRange.maxTemp.c)}°C`}
            </ZNKText>
            {` | ${getTodayText(today)}`}
          </ZNKText>
          <ChevronRightIcon width={16} height={16} accentColor={color.uiLightPrimary} />
        </View>
      </ZNKTouchableWrapper>
      <WeatherForecastTray
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        weekLongWeather={data}
        today={today}
        onOpenProviderLink={onOpenProviderLink}
      />
    </>
  );
}

const { border, color, opacity, spacing, typography } = appResources;

/**
 * Shared by the placeholder and the chip, so that the content below does not jump when the answer
 * arrives.
 */
const HEIGHT = 40;

const styles = StyleSheet.create({
  placeholder: {
    width: 194,
    height: HEIGHT,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightSecondary,
  },
  chip: {
    minHeight: HEIGHT,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderRadius: border.radius.default,
    backgroundColor: opacity.obscure(color.uiDarkPrimary),
  },
  icon: { width: 32, height: 24 },
  text: { flexShrink: 1 },
  temperature: typography.weightMedium,
});
