import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ItemAttributes, ItemProperties } from '../MerchandisingSection';
import { LABEL_Z_INDEX } from './itemLayers';
import { WidgetImage } from './WidgetImage';

type CornerLabelProps = Pick<ItemAttributes, 'cornerLabelText' | 'cornerLabelLeftIcon'> &
  Pick<ItemProperties, 'cornerLabelTextColor' | 'cornerLabelBackgroundColor'>;

/** A label in the upper left corner of its parent. */
export function CornerLabelMobile({
  cornerLabelText,
  cornerLabelTextColor,
  cornerLabelBackgroundColor,
  cornerLabelLeftIcon,
}: CornerLabelProps) {
  const { lightPrimary } = useTheme();
  if (!cornerLabelText) return null;
  const backgroundColor = cornerLabelBackgroundColor || appResources.color.uiGreenPrimary;
  return (
    <View pointerEvents="none" style={styles.corner}>
      <View style={[styles.label, { backgroundColor }]}>
        <WidgetImage src={cornerLabelLeftIcon} width={12} height={12} style={styles.icon} />
        <ZNKText
          variant="caption-micro"
          numberOfLines={1}
          style={[styles.text, { color: cornerLabelTextColor || lightPrimary }]}
        >
          {cornerLabelText}
        </ZNKText>
      </View>
    </View>
  );
}

const { border, spacing, typography } = appResources;

const styles = StyleSheet.create({
  /** Leaves the far side of the parent free, however long the text is. */
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: spacing.m,
    zIndex: LABEL_Z_INDEX,
    alignItems: 'flex-start',
  },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderTopLeftRadius: border.radius.default,
    borderBottomRightRadius: border.radius.default,
  },
  icon: { marginRight: spacing.xxs },
  text: { ...typography.weightBold, flexShrink: 1 },
});
