import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { QuorvantaRatingIcon } from '@/kits/common/pictures/QuorvantaRatingIcon';
import { StarIcon } from '@/kits/common/pictures/StarIcon';
import { useTheme, ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { MerchandisingSectionItem, Numeric } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { CornerLabelMobile } from './CornerLabelMobile';
import { LABEL_Z_INDEX } from './itemLayers';
import { RibbonMobile } from './RibbonMobile';
import { getRatingPicture } from './reviewSite';
import { VideoBadge } from './VideoBadge';
import { WidgetImage } from './WidgetImage';
import { WidgetRating } from './WidgetRating';

interface CTACardMobileProps extends Pick<WidgetProps, 'onNavigate'> {
  item: MerchandisingSectionItem;
  /** In points. */
  width: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Reports a press before the link opens. */
  onClick?: () => unknown;
}

/** A product: its picture, what travellers think of it, its price and what to do next. */
export function CTACardMobile({
  item,
  width,
  wrapperStyle,
  onClick,
  onNavigate,
}: CTACardMobileProps) {
  const { attributes = {}, style: { properties = {} } = {}, link, linkType } = item;
  return (
    <TrackedAnchor
      href={link}
      linkType={linkType}
      onClick={onClick}
      onNavigate={onNavigate}
      style={[wrapperStyle, { width }]}
    >
      <ZNKCardView elevation="container" style={styles.card}>
        <View style={[styles.picture, { height: width }]}>
          <WidgetImage src={attributes.backgroundImage} objectFit="cover" />
          <VideoBadge linkType={linkType} />
          <WidgetImage
            src={attributes.iconImage}
            width={24}
            height={24}
            objectFit="contain"
            style={styles.icon}
          />
          <CornerLabelMobile {...attributes} {...properties} />
          <RibbonMobile
            ribbonText={attributes.ribbonText}
            ribbonPosition={properties.ribbonPosition}
            ribbonTextColor={properties.ribbonTextColor}
            ribbonBackgroundColor={properties.ribbonBackgroundColor}
          />
        </View>
        <CardTexts attributes={attributes} properties={properties} />
      </ZNKCardView>
    </TrackedAnchor>
  );
}

interface CardTextsProps {
  attributes: NonNullable<MerchandisingSectionItem['attributes']>;
  properties: NonNullable<NonNullable<MerchandisingSectionItem['style']>['properties']>;
}

/** The backend writes ratings as numbers or as texts; one of 0 is none. */
const ratingOf = (value: Numeric | undefined) => Number(value) || 0;
const isRating = (value: Numeric | undefined) => Boolean(value) && Number(value) !== 0;

function CardTexts({ attributes, properties }: CardTextsProps) {
  const theme = useTheme();
  const { title, subtitle, additionalText, ctaText, itemRating, quorvantaRating } = attributes;
  const thirdPartyRating = attributes.thirdPartyRating?.value;
  const hasRatings = [itemRating, quorvantaRating, thirdPartyRating].some(isRating);
  const stars = Math.floor(ratingOf(itemRating));
  return (
    <View
      style={[
        styles.content,
        { backgroundColor: theme.lightPrimary, borderColor: theme.borderSubtle },
      ]}
    >
      {title ? (
        <ZNKText
          numberOfLines={1}
          style={[styles.medium, { color: properties.titleColor || theme.darkPrimary }]}
        >
          {title}
        </ZNKText>
      ) : null}
      {subtitle ? (
        <ZNKText
          variant="ui-tiny"
          numberOfLines={2}
          style={{ color: properties.subtitleColor || theme.darkSecondary }}
        >
          {subtitle}
        </ZNKText>
      ) : null}
      {hasRatings || additionalText || ctaText ? (
        <View style={styles.details}>
          <View style={[styles.facts, (hasRatings || additionalText) && styles.factsWithText]}>
            {stars > 0 && (
              <View style={[styles.rating, styles.stars]}>
                {Array.from({ length: stars }, (_, place) => (
                  <StarIcon
                    // biome-ignore lint/suspicious/noArrayIndexKey: all stars are the same.
                    key={place}
                    width={spacing.m}
                    height={spacing.m}
                    accentColor={appResources.color.uiYellowPrimary}
                  />
                ))}
              </View>
            )}
            {isRating(quorvantaRating) ? (
              <View style={styles.rating}>
                <QuorvantaRatingIcon width={spacing.m} height={spacing.m} />
                <ZNKText variant="ui-small" ink="primary-interactive" style={styles.score}>
                  {quorvantaRating}
                </ZNKText>
              </View>
            ) : null}
            {ratingOf(thirdPartyRating) > 0 && (
              <View style={styles.rating}>
                <ReviewSiteRating value={ratingOf(thirdPartyRating)} />
              </View>
            )}
            {additionalText ? (
              <ZNKText
                variant="ui-small"
                numberOfLines={1}
                style={[
                  styles.medium,
                  styles.additionalText,
                  { color: properties.additionalTextColor || theme.textPrice },
                ]}
              >
                {additionalText}
              </ZNKText>
            ) : null}
          </View>
          {ctaText ? (
            <View style={[styles.cta, { borderColor: theme.borderDivide }]}>
              <ZNKText variant="ui-tiny" ink="secondary" style={styles.medium}>
                {ctaText}
              </ZNKText>
            </View>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

function ReviewSiteRating({ value }: { value: number }) {
  const picture = isWeb() && getRatingPicture(value);
  if (picture) return <WidgetImage src={picture} height={spacing.m} />;
  return (
    <WidgetRating
      primary={{ type: 'TRIP_ADVISOR', max: 5, value }}
      noRatingText=""
      textVariant="ui-small"
    />
  );
}

const { border, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  picture: { overflow: 'hidden' },
  icon: { position: 'absolute', top: spacing.m, left: spacing.m, zIndex: LABEL_Z_INDEX },
  content: {
    flexGrow: 1,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderWidth: border.width.thin,
    borderTopWidth: 0,
    borderBottomLeftRadius: border.radius.default,
    borderBottomRightRadius: border.radius.default,
  },
  medium: typography.weightMedium,
  /** Where a price would be cut off, what to do next stands below it. */
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: spacing.xs,
    marginTop: spacing.xs,
  },
  facts: { flexGrow: 1, flexShrink: 1, marginRight: spacing.xs },
  /** Each of the lines keeps room for another one below it. */
  factsWithText: { marginBottom: -spacing.xxs },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: spacing.xxs,
    overflow: 'hidden',
  },
  stars: { gap: spacing.xxs },
  score: { ...typography.weightMedium, marginLeft: spacing.xxs },
  additionalText: { marginBottom: spacing.xxs },
  cta: {
    maxWidth: '100%',
    marginLeft: 'auto',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
  },
});
