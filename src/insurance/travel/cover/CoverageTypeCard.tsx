import { type ComponentType, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ownColors } from '@/kits/common/press/ownColors';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface CoverageTypeCardProps {
  smartKey: TextKey;
  Icon: ComponentType<PictureProps>;
  isActive: boolean;
  onClick: () => void;
}

const HEIGHT = 56;
const DISC_SIZE = 82;
/** How far the disc reaches beyond the card's left edge. */
const DISC_OVERHANG = 30;

const timing = {
  duration: appResources.animation.timing.normal,
  easing: Easing.out(Easing.cubic),
  from: 0,
};

/** A card whose blue disc behind the icon grows over all of it when it is chosen. */
export function CoverageTypeCard({ smartKey, Icon, isActive, onClick }: CoverageTypeCardProps) {
  const [width, setWidth] = useState<number>();
  const progress = useAnimatedTowards(isActive ? 1 : 0, timing);

  const fullSize = width ? 1.5 * width : 1.2 * ZNKUtil.getScreenWidth();
  const disc = {
    width: fullSize,
    height: fullSize,
    borderRadius: fullSize / 2,
    top: (HEIGHT - fullSize) / 2,
    transform: [
      {
        scale: progress.interpolate({ inputRange: [0, 1], outputRange: [DISC_SIZE / fullSize, 1] }),
      },
    ],
  };

  return (
    <ZNKCardView style={styles.card}>
      <ZNKTouchableWrapper
        smartKey={smartKey}
        accessibilityRole="radio"
        accessibilityState={{ checked: isActive }}
        onPress={onClick}
      >
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.row}>
          <Animated.View style={[styles.disc, disc]} />
          <View style={styles.icon}>
            <Icon width={24} height={24} accentColor={color.uiLightPrimary} />
          </View>
          <ZNKText
            variant="title-3"
            ink={isActive ? 'white' : 'primary'}
            numberOfLines={2}
            style={styles.title}
          >
            {getText(smartKey)}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </ZNKCardView>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  card: { ...ownColors, flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', height: HEIGHT, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    left: -DISC_OVERHANG,
    transformOrigin: 'left',
    backgroundColor: color.uiBlueSecondary,
  },
  icon: { width: 48, alignItems: 'center' },
  title: { flex: 1, paddingHorizontal: spacing.xxs, textAlign: 'center' },
});
