import { useState } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import type {
  ItemAttributes,
  ItemProperties,
  MerchandisingSectionItem,
} from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { ActionComponentSlot } from './ActionComponentSlot';
import { AspectRatioView } from './AspectRatioView';
import { DescriptionObject, MODE } from './DescriptionObject';
import { FullBannerCountdown } from './FullBannerCountdown';
import { ExpiringContent } from './TimeoutOverlay';
import { VideoBadge } from './VideoBadge';
import { WidgetImage } from './WidgetImage';

interface FullBannerMobileItemProps
  extends Pick<WidgetProps, 'onContentSeen' | 'onContentClick' | 'onNavigate' | 'ActionComponent'> {
  item: MerchandisingSectionItem;
  /** Of the picture, such as "2:1". */
  ratio?: string;
  /** What screen readers call a picture without texts. */
  name?: string;
}

const down: Record<string, ViewStyle['justifyContent']> = { TOP: 'flex-start', MIDDLE: 'center' };

/** One picture of a banner, with its texts. It greys out when its own countdown ends. */
export function FullBannerMobileItem({
  item,
  ratio,
  name,
  onContentSeen,
  onContentClick,
  onNavigate,
  ActionComponent,
}: FullBannerMobileItemProps) {
  const [isExpired, setIsExpired] = useState(false);
  const { attributes = {}, style: { properties = {} } = {}, link, linkType } = item;
  const { textPlacement = 'INSIDE', verticalAlignment = 'MIDDLE' } = properties;
  const { title, description, descriptionObject, ctaText } = attributes;
  const hasTexts = Boolean(title || description || descriptionObject || ctaText);
  return (
    <ExpiringContent isExpired={isExpired}>
      <TrackedAnchor
        href={link}
        linkType={linkType}
        accessibilityLabel={hasTexts ? undefined : name}
        onClick={() => onContentClick?.(item)}
        onNavigate={onNavigate}
      >
        <VisibilityMonitor onVisibilityChange={(isVisible) => isVisible && onContentSeen?.(item)}>
          <AspectRatioView
            ratio={ratio}
            style={[styles.picture, { justifyContent: down[verticalAlignment] ?? 'flex-end' }]}
          >
            <View style={StyleSheet.absoluteFill}>
              <WidgetImage src={attributes.backgroundImage} objectFit="cover" />
            </View>
            <FullBannerCountdown
              endTimestamp={attributes.countdownTimestamp}
              countdownLabel={attributes.countdownLabel}
              countdownType={attributes.countdownType}
              horizontalAlignment={properties.textAlignment}
              onTimerEnd={() => setIsExpired(true)}
            />
            {textPlacement === 'INSIDE' && (
              <FullBannerMobileTexts attributes={attributes} properties={properties} />
            )}
            <CallToAction text={ctaText} properties={properties} />
            <VideoBadge linkType={linkType} />
          </AspectRatioView>
          {textPlacement === 'OUTSIDE' && (
            <View style={styles.below}>
              <FullBannerMobileTexts attributes={attributes} properties={properties} />
            </View>
          )}
        </VisibilityMonitor>
      </TrackedAnchor>
      <ActionComponentSlot item={item} Component={ActionComponent} />
    </ExpiringContent>
  );
}

const descriptionVariants = {
  titleTextVariant: 'title-1',
  lineTextVariant: 'ui-baseline',
} as const;

interface FullBannerMobileTextsProps {
  attributes: ItemAttributes;
  properties: ItemProperties;
}

function FullBannerMobileTexts({ attributes, properties }: FullBannerMobileTextsProps) {
  const { lightPrimary, darkPrimary } = useTheme();
  const { title, description, descriptionObject } = attributes;
  const { textPlacement, textAlignment = 'CENTER' } = properties;
  if (descriptionObject) {
    return (
      <DescriptionObject
        attributes={descriptionObject}
        style={properties.descriptionObjectStyle}
        mode={textPlacement}
        textHorizontalAlignment={textAlignment}
        fallbackTextVariant={descriptionVariants}
        maxWidth="100%"
      />
    );
  }
  const ownColor = textPlacement === MODE.OUTSIDE ? darkPrimary : lightPrimary;
  const textAlign: TextStyle['textAlign'] = textAlignment === 'CENTER' ? 'center' : 'left';
  return (
    <>
      {title ? (
        <ZNKText
          numberOfLines={1}
          style={[styles.title, { color: properties.titleColor || ownColor, textAlign }]}
        >
          {title}
        </ZNKText>
      ) : null}
      {description ? (
        <ZNKText
          variant="ui-tiny"
          numberOfLines={1}
          style={{ color: properties.descriptionColor || ownColor, textAlign }}
        >
          {description}
        </ZNKText>
      ) : null}
    </>
  );
}

interface CallToActionProps {
  text?: string;
  properties: ItemProperties;
}

/** Looks like a button, but belongs to the link of the whole picture. */
function CallToAction({
  text,
  properties: { ctaType = 'BORDER', ctaTextColor },
}: CallToActionProps) {
  const { lightPrimary } = useTheme();
  const isOutlined = ctaType === 'BORDER';
  if (!text || !(isOutlined || ctaType === 'CHEVRON')) return null;
  const color = ctaTextColor || lightPrimary;
  return (
    <>
      <View style={styles.ctaGap} />
      <View style={[styles.cta, isOutlined && [styles.outline, { borderColor: color }]]}>
        <ZNKText variant="ui-tiny" numberOfLines={1} style={[styles.ctaText, { color }]}>
          {text}
        </ZNKText>
        {!isOutlined && <ChevronRightIcon width={16} height={16} accentColor={color} />}
      </View>
    </>
  );
}

const { border, spacing, typography } = appResources;

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    paddingBottom: spacing.s,
    paddingHorizontal: spacing.m,
    overflow: 'hidden',
  },
  below: { paddingHorizontal: spacing.m, paddingTop: spacing.xs },
  title: typography.weightBold,
  /** Gives way on a narrow screen, where the picture would cut a countdown. */
  ctaGap: { height: spacing.m, flexShrink: 1 },
  cta: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
  },
  outline: {
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
  },
  ctaText: { ...typography.weightMedium, flexShrink: 1 },
});
