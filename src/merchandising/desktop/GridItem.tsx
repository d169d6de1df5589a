import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import type { ItemAttributes, MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { AspectRatioView, parseRatio } from '../widgets/AspectRatioView';
import { ItemProgressBar } from '../widgets/ItemProgressBar';
import type { ImageQuery } from '../widgets/imageProviderUrls';
import { WidgetImage } from '../widgets/WidgetImage';
import { GridCornerLabel, GridRibbon } from './GridItemLabels';
import { GridItemTexts } from './GridItemTexts';

interface GridItemProps extends Pick<WidgetProps, 'onNavigate'> {
  item: MerchandisingSectionItem;
  /** The first tile of a grid, with larger texts. */
  highlighted?: boolean;
  /** Of the picture, such as "5:2". */
  ratio?: string;
  /** Of the place around it. */
  widthPercentage?: number;
  additionalStyle?: StyleProp<ViewStyle>;
  onClick?: () => unknown;
  onContentSeen?: (item: MerchandisingSectionItem) => unknown;
  /** Further wishes for the picture. */
  imgixQuery?: ImageQuery;
}

const ICON_HEIGHT = 24;

/** The two texts that describe an item. */
export function getTitleAndSubtitle({ descriptionObject, title, subtitle }: ItemAttributes) {
  return descriptionObject
    ? { title: descriptionObject.title, subtitle: descriptionObject.firstLine }
    : { title, subtitle };
}

/** A picture of a web page, with its texts on it or below it. */
export function GridItem({
  item,
  highlighted = false,
  ratio,
  widthPercentage = 100,
  additionalStyle,
  onClick,
  onContentSeen,
  onNavigate,
  imgixQuery,
}: GridItemProps) {
  const { attributes = {}, style: { properties = {} } = {}, link } = item;
  const {
    textPlacement = 'INSIDE',
    textHorizontalAlignment = 'LEFT',
    textVerticalAlignment = 'MIDDLE',
    backgroundShadow,
  } = properties;
  const isWhite = properties.outsideContentBackground === 'WHITE';
  const hasIcon = Boolean(attributes.iconImage) && textVerticalAlignment !== 'TOP';
  const { title, subtitle } = getTitleAndSubtitle(attributes);
  const texts = { attributes, style: item.style, highlighted };
  return (
    <VisibilityMonitor
      onVisibilityChange={(isVisible) => isVisible && onContentSeen?.(item)}
      style={[
        { width: `${widthPercentage}%` },
        additionalStyle,
        isWhite && styles.white,
        (isWhite || backgroundShadow) && appResources.elevation.float,
      ]}
    >
      <TrackedAnchor
        href={typeof link === 'string' ? link : undefined}
        onClick={onClick}
        onNavigate={onNavigate}
      >
        <AspectRatioView
          ratio={parseRatio(ratio) ? ratio : '1:1'}
          style={[styles.picture, backgroundShadow && appResources.elevation.container]}
        >
          <WidgetImage
            src={attributes.backgroundImage}
            width="100%"
            height="100%"
            objectFit="cover"
            imgixQuery={{ auto: 'format', ...imgixQuery }}
            accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
          />
          <View
            style={[
              styles.content,
              properties.overlay && styles.overlay,
              {
                justifyContent: places[textVerticalAlignment],
                alignItems: places[textHorizontalAlignment],
              },
            ]}
          >
            {textPlacement === 'INSIDE' && (
              <GridItemTexts {...texts} additionalStyle={styles.insideTexts} />
            )}
            {attributes.progressBar && (
              <ItemProgressBar attributes={attributes} style={item.style} />
            )}
          </View>
          {hasIcon && (
            <WidgetImage src={attributes.iconImage} height={ICON_HEIGHT} style={styles.icon} />
          )}
          <GridCornerLabel attributes={attributes} style={item.style} />
          <GridRibbon
            attributes={attributes}
            style={item.style}
            showIcon={hasIcon}
            imageHeight={ICON_HEIGHT}
          />
        </AspectRatioView>
        {textPlacement === 'OUTSIDE' && (
          <GridItemTexts {...texts} mode="OUTSIDE" additionalStyle={styles.outsideTexts} />
        )}
      </TrackedAnchor>
    </VisibilityMonitor>
  );
}

const places = {
  TOP: 'flex-start',
  MIDDLE: 'center',
  BOTTOM: 'flex-end',
  LEFT: 'flex-start',
  CENTER: 'center',
  RIGHT: 'flex-end',
} as const;

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  white: { backgroundColor: color.uiLightPrimary },
  picture: {
    overflow: 'hidden',
    borderTopLeftRadius: border.radius.default,
    borderTopRightRadius: border.radius.default,
  },
  content: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    padding: spacing.l,
  },
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  insideTexts: { marginBottom: spacing.m },
  outsideTexts: {
    marginTop: spacing.m,
    paddingHorizontal: spacing.xs,
    paddingBottom: spacing.xs,
  },
  icon: { position: 'absolute', top: spacing.m, left: spacing.m },
});
