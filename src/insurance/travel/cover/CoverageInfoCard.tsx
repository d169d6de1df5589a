import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface CoverageInfoCardProps {
  title?: string;
  description?: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells what a cover is good for. */
export const CoverageInfoCard = ({
  title = '',
  description = '',
  style,
}: CoverageInfoCardProps) => (
  <ZNKCardView elevation="flat" style={[styles.card, style]}>
    <View style={styles.row}>
      <ShieldIcon width={24} height={24} accentColor={color.uiBluePrimary} />
      <ZNKText variant="title-3" style={styles.title}>
        {title}
      </ZNKText>
    </View>
    <ZNKText variant="ui-small" ink="secondary">
      {description}
    </ZNKText>
  </ZNKCardView>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    padding: spacing.s,
    borderWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flex: 1 },
});
