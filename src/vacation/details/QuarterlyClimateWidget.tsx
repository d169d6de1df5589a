/*
 * Fetches the climate of a place and shows it as tiles in two columns, with a credit to the
 * provider below. The answer goes through getQuarters to the tiles, while the credit takes its
 * name, picture and link from the info beside it. A press on the credit opens the link and then
 * tells the caller.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { WeatherProviderAttribution } from '@/vacation/weather/WeatherProviderAttribution';
import { fetchClimate } from '@/vacation/weather/weatherRequests';
import { getQuarters } from './getQuarters';
import { QuarterlyClimateTile } from './QuarterlyClimateTile';
import { TwoColumnGrid } from './TwoColumnGrid';

interface QuarterlyClimateWidgetProps {
  geoId: string | number;
  /** Told when the page of whoever supplies the data was opened. */
  onOpenProviderLink: () => void;
}

/** How warm a place is through the year. There is nothing until that is known. */
export function QuarterlyClimateWidget({ geoId, onOpenProviderLink }: QuarterlyClimateWidgetProps) {
  // Only the data is read, so waiting and failing look the same: no section. The place is part of
  // the key, so that each has its own entry. With a gcTime of 0 an answer is dropped once nothing
  // uses it, and a later visit asks again.
  const { data } = useQuery({
    queryKey: ['weather/climate', geoId],
    queryFn: () => fetchClimate(geoId),
    gcTime: 0,
  });
  const { provider, providerImageUrl, providerUrl } = data?.info ?? {};
  // As a hook it has to run on every render, so it must stay above the early return.
  const openProvider = useOpeningPress(() => {
    deepLinkOpener.openURL(providerUrl);
    onOpenProviderLink();
  });
  const quarters = getQuarters(data?.output ?? {});
  if (quarters.length === 0) return null;

  // The first month is the key of a tile, so no two quarters may begin with the same one.
  return (
    <View style={styles.section}>
      <ZNKText variant="title-2" accessibilityRole="header">
        {getText('vacation_destination_weather_quarterly_title')}
      </ZNKText>
      <TwoColumnGrid>
        {quarters.map(({ startMonth, endMonth, maxTemp, minTemp }) => (
          <QuarterlyClimateTile
            key={startMonth}
            startMonth={startMonth}
            endMonth={endMonth}
            highTemperature={maxTemp}
            lowTemperature={minTemp}
          />
        ))}
      </TwoColumnGrid>
      {provider ? (
        <ZNKTouchableWrapper accessibilityRole="link" onPress={openProvider}>
          <View>
            <WeatherProviderAttribution providerName={provider} imageUrl={providerImageUrl} />
          </View>
        </ZNKTouchableWrapper>
      ) : null}
    </View>
  );
}

const { spacing } = appResources;
const styles = StyleSheet.create({ section: { gap: spacing.s, paddingHorizontal: spacing.m } });
