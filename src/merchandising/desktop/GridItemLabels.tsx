import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import { colorOf } from '../widgets/colorOf';
import { WidgetImage } from '../widgets/WidgetImage';

type Item = Pick<MerchandisingSectionItem, 'attributes' | 'style'>;

/** In the upper left corner of a tile's picture. */
export function GridCornerLabel({ attributes = {}, style: { properties = {} } = {} }: Item) {
  if (!attributes.cornerLabelText) return null;
  return (
    <View
      style={[
        styles.cornerLabel,
        { backgroundColor: colorOf(properties.cornerLabelBackgroundColor, color.uiDarkSecondary) },
      ]}
    >
      <WidgetImage
        src={attributes.cornerLabelLeftIcon}
        width={spacing.m}
        height={spacing.m}
        style={styles.cornerIcon}
      />
      <ZNKText
        variant="ui-small"
        numberOfLines={1}
        style={[
          styles.cornerText,
          { color: colorOf(properties.cornerLabelTextColor, color.uiLightPrimary) },
        ]}
      >
        {attributes.cornerLabelText}
      </ZNKText>
    </View>
  );
}

interface GridRibbonProps extends Item {
  /** Whether an icon stands in the corner, and how high it is. */
  showIcon: boolean;
  imageHeight: number;
}

/** Reaches over the left edge of a tile's picture. */
export function GridRibbon({
  attributes = {},
  style: { properties = {} } = {},
  showIcon,
  imageHeight,
}: GridRibbonProps) {
  const { ribbonPosition, ribbonBackgroundColor, ribbonTextColor } = properties;
  if (!attributes.ribbonText) return null;
  const backgroundColor = colorOf(ribbonBackgroundColor, color.uiGreenPrimary);
  const textColor = colorOf(ribbonTextColor, undefined);
  const belowIcon = showIcon && ribbonPosition === 'TOP';
  return (
    <View
      style={[
        styles.ribbon,
        ribbonPosition === 'BOTTOM' ? styles.nearBottom : styles.nearTop,
        belowIcon && { top: 2 * spacing.m + imageHeight },
      ]}
    >
      <View style={[styles.ribbonBody, { backgroundColor }]}>
        <ZNKText
          variant="ui-tiny"
          numberOfLines={1}
          style={[styles.ribbonText, textColor ? { color: textColor } : undefined]}
        >
          {attributes.ribbonText}
        </ZNKText>
      </View>
      <View
        style={[styles.notch, { borderColor: backgroundColor, borderRightColor: 'transparent' }]}
      />
    </View>
  );
}

const { border, color, spacing, typography } = appResources;
const radius = border.radius.default;

const styles = StyleSheet.create({
  cornerLabel: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderTopLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  cornerIcon: { marginRight: spacing.xxs },
  cornerText: { ...typography.weightBold, flexShrink: 1 },
  ribbon: {
    position: 'absolute',
    left: -spacing.xxs,
    flexDirection: 'row',
    minWidth: '20%',
    maxWidth: '60%',
  },
  nearTop: { top: '10%' },
  nearBottom: { bottom: '10%' },
  ribbonBody: {
    flexGrow: 1,
    flexShrink: 1,
    paddingLeft: spacing.s,
    paddingVertical: spacing.xxs,
  },
  ribbonText: typography.weightBold,
  /** As high as the text beside it. */
  notch: { borderWidth: (typography.uiTiny.lineHeight + 2 * spacing.xxs) / 2 },
});
