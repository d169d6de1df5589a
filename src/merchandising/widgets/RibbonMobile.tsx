import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ItemAttributes, ItemProperties } from '../MerchandisingSection';
import { LABEL_Z_INDEX } from './itemLayers';

type RibbonProps = Pick<ItemAttributes, 'ribbonText'> &
  Pick<
    ItemProperties,
    | 'ribbonPosition'
    | 'ribbonHorizontalPosition'
    | 'ribbonStyle'
    | 'ribbonTextColor'
    | 'ribbonBackgroundColor'
  >;

/** A ribbon from one side of its parent, cut or rounded at its free end. */
export function RibbonMobile({
  ribbonText,
  ribbonPosition = 'TOP',
  ribbonHorizontalPosition = 'RIGHT',
  ribbonStyle = 'DEFAULT',
  ribbonTextColor,
  ribbonBackgroundColor,
}: RibbonProps) {
  const { lightPrimary } = useTheme();
  if (!ribbonText) return null;
  const color = ribbonBackgroundColor || appResources.color.uiGreenPrimary;
  const isLeft = ribbonHorizontalPosition === 'LEFT';
  const isRounded = ribbonStyle === 'ROUNDED';
  return (
    <View
      pointerEvents="none"
      style={[
        styles.ribbon,
        isLeft ? styles.fromLeft : styles.fromRight,
        ribbonPosition === 'TOP' ? styles.top : styles.bottom,
      ]}
    >
      <View
        style={[
          styles.body,
          { backgroundColor: color },
          isRounded && (isLeft ? styles.roundRight : styles.roundLeft),
        ]}
      >
        <ZNKText
          variant="caption-micro"
          numberOfLines={1}
          style={[styles.text, { color: ribbonTextColor || lightPrimary }]}
        >
          {ribbonText}
        </ZNKText>
      </View>
      {!isRounded && (
        <View
          style={[
            styles.notch,
            { borderColor: color },
            isLeft ? { borderRightColor: 'transparent' } : { borderLeftColor: 'transparent' },
          ]}
        />
      )}
    </View>
  );
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', zIndex: LABEL_Z_INDEX, alignItems: 'center' },
  /** Each leaves the other side of the parent free. */
  fromLeft: { left: 0, right: spacing.m, flexDirection: 'row' },
  fromRight: { left: spacing.m, right: 0, flexDirection: 'row-reverse' },
  top: { top: 28 },
  bottom: { bottom: spacing.xs },
  body: {
    flexShrink: 1,
    justifyContent: 'center',
    height: spacing.ml,
    paddingHorizontal: spacing.xs,
  },
  roundLeft: { borderTopLeftRadius: spacing.xl, borderBottomLeftRadius: spacing.xl },
  roundRight: { borderTopRightRadius: spacing.xl, borderBottomRightRadius: spacing.xl },
  text: typography.weightMedium,
  notch: {
    width: 0,
    height: 0,
    borderTopWidth: spacing.ml / 2,
    borderBottomWidth: spacing.ml / 2,
    borderLeftWidth: spacing.xs,
    borderRightWidth: spacing.xs,
  },
});
