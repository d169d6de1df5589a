import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { DestinationItem } from './destinationRequests';

interface DestinationThumbnailCardProps {
  attributes: DestinationItem['attributes'];
  style: Pick<ViewStyle, 'margin'> & { width: number; height: number };
  onPress: () => void;
}

/** A picture of a place, with its name on it. */
export function DestinationThumbnailCard({
  attributes = {},
  style,
  onPress,
}: DestinationThumbnailCardProps) {
  const { descriptionObject, backgroundImage } = attributes;
  const title = descriptionObject?.title || attributes.title;
  const firstLine = descriptionObject?.firstLine || attributes.firstLine;
  const { width, height } = style;
  return (
    <ZNKTouchableWrapper accessibilityRole="link" onPress={onPress}>
      <View style={[styles.card, style]}>
        <ImageWithFallback
          source={{ uri: backgroundImage }}
          resizeMode="cover"
          style={{ width, height, borderRadius: RADIUS }}
        />
        {title ? (
          <View style={[styles.caption, { minHeight: firstLine ? 48 : 36 }]}>
            <ZNKText variant="caption-tiny" numberOfLines={2} style={[styles.text, styles.title]}>
              {title}
            </ZNKText>
            {firstLine ? (
              <ZNKText variant="caption-micro" numberOfLines={1} style={[styles.text, styles.line]}>
                {firstLine}
              </ZNKText>
            ) : null}
          </View>
        ) : null}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { color, elevation, spacing, typography } = appResources;
const RADIUS = 8;

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, ...elevation.interactive },
  caption: {
    position: 'absolute',
    right: spacing.xxs,
    bottom: spacing.xxs,
    left: spacing.xxs,
    justifyContent: 'center',
    padding: spacing.xxs,
    borderRadius: RADIUS,
    backgroundColor: 'rgba(3, 18, 26, 0.5)',
  },
  text: {
    color: color.uiLightPrimary,
    textAlign: 'center',
    textShadowColor: color.uiDarkPrimary,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  title: { ...typography.weightMedium },
  line: { marginTop: 2 },
});
