import { StyleSheet, View } from 'react-native';
import { cardStart } from '@/kits/common/scroll/restAtCards';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { MerchandisingCornerLabel } from '@/merchandising/vacation/MerchandisingCornerLabel';
import { MerchandisingCountdown } from '@/merchandising/vacation/MerchandisingCountdown';
import { MerchandisingRibbon } from '@/merchandising/vacation/MerchandisingRibbon';
import type { VacationMerchandisingItem } from '@/merchandising/vacation/VacationMerchandisingSection';
import { inactiveColor, inactiveOverlay } from '@/shared/countdown/countdownHelpers';
import { type CountdownProps, withCountdownTimer } from '@/shared/countdown/withCountdownTimer';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';

interface CardProps {
  item: VacationMerchandisingItem;
  width: number;
  pictureHeight: number;
  onPress: () => void;
}

function Card({
  item,
  width,
  pictureHeight,
  onPress,
  expired = false,
  remaining,
}: CardProps & CountdownProps) {
  const { title, subtitle, image, countdownTimestamp, countdownSubtitle } = item.attributes ?? {};
  const {
    titleColor = color.uiDarkPrimary,
    subtitleColor = color.uiDarkSecondary,
    overlay,
    countdownBoxColor,
    countdownTextColor,
  } = item.style?.properties ?? {};
  const pictureSize = { width, height: pictureHeight };
  return (
    <ZNKTouchableWrapper disabled={expired} onPress={onPress}>
      <View style={[cardStart, styles.card, { width }]}>
        <View style={[styles.picture, pictureSize]}>
          <ImageWithFallback source={{ uri: image }} resizeMode="cover" style={pictureSize} />
          <MerchandisingCornerLabel itemData={item} itemWidth={width} style={styles.cornerLabel} />
          <MerchandisingRibbon itemData={item} imageWidth={width} imageHeight={pictureHeight} />
          {overlay && <View style={[StyleSheet.absoluteFill, styles.dark]} />}
          {expired && <View style={[StyleSheet.absoluteFill, styles.expired]} />}
        </View>
        {title ? (
          <ZNKText
            variant="title-3"
            numberOfLines={1}
            style={[styles.title, { color: expired ? inactiveColor : titleColor }]}
          >
            {title}
          </ZNKText>
        ) : null}
        {subtitle ? (
          <ZNKText
            variant="ui-tiny"
            numberOfLines={2}
            style={[styles.subtitle, { color: expired ? inactiveColor : subtitleColor }]}
          >
            {subtitle}
          </ZNKText>
        ) : null}
        <MerchandisingCountdown
          timestamp={countdownTimestamp}
          remaining={remaining}
          subtitle={countdownSubtitle}
          boxColor={countdownBoxColor}
          textColor={countdownTextColor}
          style={styles.countdown}
        />
      </View>
    </ZNKTouchableWrapper>
  );
}

/** A card with a countdown of its own, or that of its section. What has expired can't be opened any more. */
export const ModalCarouselItem = withCountdownTimer(Card);

const { border, color, opacity, spacing } = appResources;

const styles = StyleSheet.create({
  card: { marginRight: spacing.s },
  picture: { borderRadius: border.radius.default, overflow: 'hidden' },
  cornerLabel: { borderTopLeftRadius: border.radius.default },
  dark: { backgroundColor: opacity.washedOut(color.uiDarkPrimary) },
  expired: { backgroundColor: inactiveOverlay },
  title: { marginTop: spacing.xs },
  subtitle: { marginTop: spacing.xxs },
  countdown: { marginTop: spacing.xs, marginLeft: spacing.xxs },
});
