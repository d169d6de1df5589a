import { StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { StoryIcon } from './StoryIcon';
import type { ExploreStoryItem } from './useExploreStoryFeed';

interface ExploreStoryFeedItemProps {
  item: ExploreStoryItem;
  /** Told before the story opens. */
  onItemPressed?: (item: ExploreStoryItem) => void;
}

/** "3:4" as a number; of a picture that doesn't say it the most usual one. */
function readRatio(ratio = ''): number {
  const [width, height] = ratio.split(':').map(Number);
  return width > 0 && height > 0 ? width / height : 3 / 4;
}

/** A story as a picture with its title. */
export function ExploreStoryFeedItem({ item, onItemPressed }: ExploreStoryFeedItemProps) {
  const { title, thumbnail, ratio, deeplink } = item;
  const open = useOpeningPress(() => {
    onItemPressed?.(item);
    deepLinkOpener.openURL(deeplink);
  });
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={open}
      style={[styles.card, { aspectRatio: readRatio(ratio) }]}
    >
      {thumbnail ? (
        <ImageWithFallback
          source={{ uri: thumbnail }}
          resizeMode="cover"
          containerStyle={StyleSheet.absoluteFill}
          style={styles.picture}
        />
      ) : null}
      {title ? (
        <View style={styles.overlay}>
          <GradientFill towards="bottom" stops={shade} />
          <View>
            <StoryIcon width={18} height={18} accentColor={color.uiLightNeutral} />
          </View>
          <ZNKText variant="ui-small" ink="white" numberOfLines={2} style={styles.title}>
            {title}
          </ZNKText>
        </View>
      ) : null}
    </PressArea>
  );
}

const { color, spacing, typography } = appResources;
const shade = [
  { at: 0, color: color.uiDarkPrimary, opacity: 0 },
  { at: 1, color: color.uiDarkPrimary, opacity: 0.8 },
];
const styles = StyleSheet.create({
  card: {
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
  picture: { width: '100%', height: '100%' },
  overlay: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    padding: spacing.xs,
    paddingTop: spacing.xxl,
  },
  title: {
    ...typography.weightMedium,
    flex: 1,
    marginLeft: spacing.xxs,
    lineHeight: 18,
    // The upper line may lie on a bright picture.
    textShadowColor: color.uiDarkPrimary,
    textShadowRadius: 4,
  },
});
