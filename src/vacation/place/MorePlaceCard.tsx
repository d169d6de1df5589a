import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { OpeningHoursLine } from '@/vacation/shared/OpeningHoursLine';
import type { MorePlaceItem } from './placeRequests';

interface MorePlaceCardProps {
  place: MorePlaceItem;
  onPress: (landmarkId: MorePlaceItem['landmarkId']) => void;
}

export const MorePlaceCard = memo(function MorePlaceCard({ place, onPress }: MorePlaceCardProps) {
  const { landmarkId, name, image, openingHours } = place;
  return (
    <ZNKTouchableWrapper accessibilityRole="link" onPress={() => onPress(landmarkId)}>
      <View style={styles.card}>
        <ImageWithFallback source={{ uri: image }} resizeMode="cover" style={styles.picture} />
        <View style={styles.texts}>
          <ZNKText numberOfLines={1}>{name}</ZNKText>
          <OpeningHoursLine openingHours={openingHours} />
          <View style={styles.link}>
            <ZNKText variant="ui-small" ink="primary-interactive" style={styles.linkText}>
              {getText('vacation_landmark_map_see_product_LANDMARK')}
            </ZNKText>
            <ChevronRightIcon width={20} height={20} accentColor={color.uiBluePrimary} />
          </View>
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
});

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: spacing.xs,
    marginBottom: spacing.m,
    padding: spacing.xs,
    borderWidth: border.width.thick,
    borderColor: color.borderDivide,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
  picture: { width: 72, height: 72, borderRadius: border.radius.default },
  texts: { flex: 1, gap: spacing.xxs },
  link: { flexDirection: 'row', alignItems: 'center', marginTop: 'auto' },
  linkText: { flexShrink: 1, ...typography.weightMedium },
});
