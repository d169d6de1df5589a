import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { PlaceIcon } from '@/kits/common/pictures/PlaceIcon';
import { QuorvantaRatingIcon } from '@/kits/common/pictures/QuorvantaRatingIcon';
import { StarIcon } from '@/kits/common/pictures/StarIcon';
import { ZNKLineDivider, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { OpeningHoursLine } from '@/vacation/shared/OpeningHoursLine';
import type { NearbyItem } from './nearbyRequests';
import { nearbyTypes } from './nearbyTypes';
import { getDistanceText } from './useNearbyTracker';

/** How the backend writes a number that there isn't. */
const NONE = '0.0';

interface NearbyPlaceDetailsProps {
  place: NearbyItem;
  onOpen: () => void;
}

export function NearbyPlaceDetails({ place, onOpen }: NearbyPlaceDetailsProps) {
  const { name, image, category, hotelStar, deeplinkUrl, openingHours, price } = place;
  const type = nearbyTypes[place.type ?? ''];
  const priceText =
    price?.value !== NONE &&
    currencyValueFormatter.format({ currency: price?.currency, amount: price?.value });
  const hasRating = Boolean(place.rating) && place.rating !== NONE && Number(place.reviewCount) > 0;
  return (
    <View style={styles.details}>
      <ImageWithFallback source={{ uri: image }} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <ZNKText variant="title-3" numberOfLines={2}>
          {name}
        </ZNKText>
        {category ? (
          <ZNKText variant="ui-tiny" ink="secondary">
            {category}
          </ZNKText>
        ) : null}
        <HotelStars count={hotelStar} />
        {deeplinkUrl ? (
          <ZNKTouchableWrapper accessibilityRole="link" hitSlop={spacing.xs} onPress={onOpen}>
            <View style={styles.link}>
              <ZNKText variant="ui-small" ink="primary-interactive" style={styles.text}>
                {getText(type?.linkText ?? 'general_button_learn_more')}
              </ZNKText>
              <ChevronRightIcon width={20} height={20} accentColor={color.uiBluePrimary} />
            </View>
          </ZNKTouchableWrapper>
        ) : null}
        <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
        {Number(place.distance) !== 0 && place.distance !== undefined && (
          <Line icon={<PlaceIcon {...iconLook} />}>
            <ZNKText variant="ui-tiny" ink="secondary" style={styles.text}>
              {getDistanceText(place)}
            </ZNKText>
          </Line>
        )}
        {hasRating && (
          <Line icon={<QuorvantaRatingIcon width={16} height={16} />}>
            <ZNKText variant="ui-tiny" ink="secondary" style={styles.text}>
              <ZNKText variant="ui-tiny" style={styles.rating}>{`${place.rating}/10 `}</ZNKText>
              {`(${place.reviewCount} review)`}
            </ZNKText>
          </Line>
        )}
        {openingHours?.length ? (
          <Line icon={<ClockIcon {...iconLook} />}>
            <OpeningHoursLine openingHours={openingHours} />
          </Line>
        ) : null}
        {priceText ? (
          <ZNKText variant="ui-small" ink="price">
            {type && `${getText(type.priceText)} `}
            {priceText}
          </ZNKText>
        ) : null}
      </View>
      {type && <LineIcon width={16} height={16} accentColor={type.accentColor} path={type.glyph} />}
    </View>
  );
}

const Line = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    {icon}
    {children}
  </View>
);

function HotelStars({ count = 0 }: { count?: number | string }) {
  const stars = Math.max(0, Number.parseInt(`${count}`, 10) || 0);
  if (stars === 0) return null;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${stars}★`}
      style={styles.stars}
    >
      {Array.from({ length: stars }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: stars are all the same
        <StarIcon key={index} width={16} height={16} accentColor={color.uiYellowPrimary} />
      ))}
    </View>
  );
}

const { border, color, spacing } = appResources;

const iconLook = { width: 16, height: 16, accentColor: color.uiDarkSecondary };

const styles = StyleSheet.create({
  details: { flexDirection: 'row', gap: spacing.s, padding: spacing.s },
  picture: { width: 56, height: 56, borderRadius: border.radius.default },
  texts: { flex: 1, gap: spacing.xxs },
  text: { flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  rating: { color: color.brandKarvelBlue },
  stars: { flexDirection: 'row' },
});
