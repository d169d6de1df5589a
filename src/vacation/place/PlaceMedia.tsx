import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import {
  VacationMediaCarousel,
  type VacationMediaItem,
} from '@/vacation/shared/VacationMediaCarousel';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import { VACATION_PRODUCT_NAME } from '@/vacation/shared/vacationConstants';
import {
  type CommonTrackingParams,
  vacationEventClickWeatherProviderLink,
  vacationEventClickWeatherWidget,
  vacationEventViewImage,
} from '@/vacation/shared/vacationTrackingEvents';
import { WeatherWidget } from '@/vacation/weather/WeatherWidget';

const { trackEvent } = VacationTrackingHandler;

export interface PlaceMediaProps {
  images: VacationMediaItem[];
  height: number;
  /** Where the weather is told of. A country has too many weathers for one. */
  weather?: { geoId?: string | number; location?: GeoPoint };
  trackingParams: CommonTrackingParams;
  /** Without it a video shows no more than its first picture. */
  openVideoPlayer?: (videoId: string) => void;
}

/** The pictures and videos of a place, with its weather over them. */
export const PlaceMedia = ({
  images,
  height,
  weather,
  trackingParams,
  openVideoPlayer = () => {},
}: PlaceMediaProps) => (
  <View style={styles.media}>
    <VacationMediaCarousel
      data={images}
      height={height}
      openVideoPlayer={openVideoPlayer}
      captionStyle={weather ? styles.captionAboveWeather : styles.captionBesidePosition}
      renderPagination={(index, total) => total > 1 && <Position text={`${index + 1}/${total}`} />}
      onIndexChanged={(index) =>
        trackEvent(
          vacationEventViewImage({
            ...trackingParams,
            domain: VACATION_PRODUCT_NAME,
            eventLabel: `${index + 1}`,
            landmarkId: '',
            landmarkName: '',
          }),
        )
      }
    />
    {weather && (
      <View style={styles.weather}>
        <WeatherWidget
          {...weather}
          onWidgetTap={() => trackEvent(vacationEventClickWeatherWidget(trackingParams))}
          onOpenProviderLink={() =>
            trackEvent(vacationEventClickWeatherProviderLink(trackingParams))
          }
        />
      </View>
    )}
  </View>
);

const Position = ({ text }: { text: string }) => (
  <View pointerEvents="none" style={styles.position}>
    <ZNKText variant="ui-tiny" ink="white" style={styles.positionText}>
      {text}
    </ZNKText>
  </View>
);

const { border, color, opacity, spacing, typography } = appResources;

/** At the right of whatever stands beside it. */
const POSITION_ROOM = 72;

const styles = StyleSheet.create({
  media: { overflow: 'hidden' },
  captionAboveWeather: { bottom: 60 },
  captionBesidePosition: { right: POSITION_ROOM },
  weather: {
    position: 'absolute',
    left: spacing.m,
    right: POSITION_ROOM,
    bottom: spacing.s,
    alignItems: 'flex-start',
  },
  position: {
    position: 'absolute',
    right: spacing.m,
    bottom: spacing.s,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderRadius: border.radius.default,
    backgroundColor: opacity.obscure(color.uiDarkNeutral),
  },
  positionText: typography.weightMedium,
});
