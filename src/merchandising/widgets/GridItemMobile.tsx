import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { ActionComponentSlot } from './ActionComponentSlot';
import { AspectRatioView, parseRatio } from './AspectRatioView';
import { CornerLabelMobile } from './CornerLabelMobile';
import { CountdownBoxes } from './CountdownBoxes';
import { GridItemTextsMobile } from './GridItemTextsMobile';
import { HighlightedTextChip } from './HighlightedTextChip';
import { ItemBackgroundLayer } from './ItemBackgroundLayer';
import { ItemProgressBar } from './ItemProgressBar';
import { LABEL_Z_INDEX } from './itemLayers';
import type { NativeVideoPlayerProps } from './NativeVideoPlayer';
import { RibbonMobile } from './RibbonMobile';
import { ExpiringContent } from './TimeoutOverlay';
import { VideoBadge } from './VideoBadge';
import { WidgetImage } from './WidgetImage';

interface GridItemMobileProps
  extends Pick<
    WidgetProps,
    'onContentClick' | 'onContentSeen' | 'onNavigate' | 'ActionComponent' | 'NativeComponents'
  > {
  item: MerchandisingSectionItem;
  /** In points. */
  width: number;
  /** Of the picture, such as "16:9". */
  ratio: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of a widget that plays the videos of its cards: hands it each player. */
  subscribeVideoRef?: NativeVideoPlayerProps['subscribe'];
  unsubscribeVideoRef?: NativeVideoPlayerProps['unsubscribe'];
}

const across: Record<string, ViewStyle['justifyContent']> = {
  CENTER: 'center',
  RIGHT: 'flex-end',
};
const down: Record<string, ViewStyle['alignItems']> = { MIDDLE: 'center', BOTTOM: 'flex-end' };

/** The image card of grids and carousels. It greys out when its own countdown ends. */
export function GridItemMobile({
  item,
  width,
  ratio,
  wrapperStyle,
  onContentClick,
  onContentSeen,
  onNavigate,
  ActionComponent,
  NativeComponents,
  subscribeVideoRef,
  unsubscribeVideoRef,
}: GridItemMobileProps) {
  const [isExpired, setIsExpired] = useState(false);
  const { attributes = {}, link, linkType } = item;
  const {
    textPlacement = 'INSIDE',
    textHorizontalAlignment = 'LEFT',
    textVerticalAlignment = 'BOTTOM',
    descriptionObjectStyle,
    ...properties
  } = item.style?.properties ?? {};
  const isWhiteCard = properties.outsideContentBackground === 'WHITE';
  const hasProgress = Boolean(Number(attributes.progressBar?.value));
  const { highlightedText, highlightedIcon } = attributes.descriptionObject ?? {};

  return (
    <ExpiringContent isExpired={isExpired} style={[{ width }, wrapperStyle]}>
      <TrackedAnchor
        href={link}
        linkType={linkType}
        onClick={() => onContentClick?.(item)}
        onNavigate={onNavigate}
        style={styles.fill}
      >
        <VisibilityMonitor
          onVisibilityChange={(isVisible) => isVisible && onContentSeen?.(item)}
          style={[styles.card, isWhiteCard && styles.whiteCard]}
        >
          <ZNKCardView
            elevation={properties.backgroundShadow ? 'container' : 'flat'}
            style={isWhiteCard && styles.pictureOnCard}
          >
            <AspectRatioView
              ratio={parseRatio(ratio) ? ratio : '1:1'}
              style={{
                flexDirection: 'row',
                justifyContent: across[textHorizontalAlignment],
                alignItems: down[textVerticalAlignment],
              }}
            >
              <ItemBackgroundLayer
                id={item.id}
                itemDetail={item.itemDetail}
                backgroundImage={attributes.backgroundImage || attributes.backgroundImageAnimated}
                overlay={properties.overlay}
                NativeVideoPlayer={
                  NativeComponents?.('NativeVideoPlayer') as ComponentType<NativeVideoPlayerProps>
                }
                subscribeVideoRef={subscribeVideoRef}
                unsubscribeVideoRef={unsubscribeVideoRef}
              />
              <View style={styles.inside}>
                {textPlacement === 'INSIDE' && (
                  <View style={styles.insideTexts}>
                    <GridItemTextsMobile
                      attributes={attributes}
                      style={item.style}
                      placement="INSIDE"
                    />
                  </View>
                )}
                {hasProgress && (
                  <View style={styles.progress}>
                    <ItemProgressBar attributes={attributes} style={item.style} />
                  </View>
                )}
              </View>
              <VideoBadge linkType={linkType} />
              {textVerticalAlignment !== 'TOP' && (
                <WidgetImage
                  src={attributes.iconImage}
                  height={24}
                  objectFit="contain"
                  style={styles.icon}
                />
              )}
              <CornerLabelMobile {...attributes} {...properties} />
              <RibbonMobile
                {...properties}
                ribbonText={attributes.ribbonText}
                ribbonPosition={hasProgress ? 'TOP' : properties.ribbonPosition}
              />
            </AspectRatioView>
          </ZNKCardView>
          {highlightedText ? (
            <HighlightedTextChip
              text={highlightedText}
              icon={highlightedIcon}
              textStyle={descriptionObjectStyle?.highlightedTextStyle}
              textBackgroundColor={descriptionObjectStyle?.highlightedTextBackgroundColor}
              iconSize={descriptionObjectStyle}
            />
          ) : null}
          {textPlacement === 'OUTSIDE' && (
            <View style={isWhiteCard && styles.textsOnCard}>
              <GridItemTextsMobile attributes={attributes} style={item.style} placement="OUTSIDE" />
            </View>
          )}
          {attributes.countdownTimestamp ? (
            <View style={[styles.countdown, isWhiteCard && styles.textsOnCard]}>
              <CountdownBoxes
                subtitle={attributes.countdownSubtitle}
                endTimestamp={attributes.countdownTimestamp}
                countdownBoxColor={properties.countdownBoxColor}
                countdownTextColor={properties.countdownTextColor}
                onTimerEnd={() => setIsExpired(true)}
              />
            </View>
          ) : null}
        </VisibilityMonitor>
      </TrackedAnchor>
      <ActionComponentSlot item={item} Component={ActionComponent} />
    </ExpiringContent>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  card: { flexGrow: 1, borderRadius: 8 },
  whiteCard: {
    backgroundColor: color.uiLightPrimary,
    boxShadow: '0 1px 2.22px rgba(0, 0, 0, 0.22)',
  },
  pictureOnCard: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  inside: { width: '100%' },
  insideTexts: { paddingBottom: spacing.xs, paddingHorizontal: spacing.s },
  progress: { marginHorizontal: spacing.s },
  icon: {
    position: 'absolute',
    top: spacing.m,
    left: spacing.m,
    zIndex: LABEL_Z_INDEX,
  },
  /** Stands below the first letter of the texts. */
  countdown: { paddingHorizontal: spacing.xxs },
  textsOnCard: { marginBottom: spacing.s, marginHorizontal: spacing.s },
});
