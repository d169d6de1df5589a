import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import { colorOf } from './colorOf';
import { BORDER_RADIUS_ROUNDED } from './itemLayers';
import { WidgetImage } from './WidgetImage';

/** How much of an offer is gone, with an icon where the bar has come to. */
export function ItemProgressBar({
  attributes: { progressBar: { value, icon, label } = {} } = {},
  style,
}: Pick<MerchandisingSectionItem, 'attributes' | 'style'>) {
  const { completedBgColor, progressBgColor } = style?.properties?.progressBarStyle ?? {};
  return (
    <View style={styles.column}>
      <View style={[styles.bar, { backgroundColor: colorOf(progressBgColor, undefined) }]}>
        <View
          style={[
            styles.bar,
            {
              width: `${Number(value) || 0}%`,
              backgroundColor: colorOf(completedBgColor, undefined),
            },
          ]}
        >
          <WidgetImage src={icon} width={16} height={16} style={styles.icon} />
        </View>
      </View>
      {label !== null && (
        <ZNKText variant="ui-tiny" numberOfLines={1} style={styles.label}>
          {label}
        </ZNKText>
      )}
    </View>
  );
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  column: { width: '100%' },
  bar: { width: '100%', height: spacing.xs, borderRadius: BORDER_RADIUS_ROUNDED },
  icon: { position: 'absolute', top: -4, right: -6 },
  label: {
    ...typography.weightBold,
    paddingVertical: spacing.xxs,
    textAlign: 'center',
    color: '#ffffff',
  },
});
