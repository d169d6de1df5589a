import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface PlanListHeaderProps {
  title?: string;
  subtitle?: string;
  productIcon?: string;
}

/** Names the product above its plans. */
export const PlanListHeader = ({ title, subtitle, productIcon }: PlanListHeaderProps) => (
  <View style={styles.header}>
    <ZNKImage source={{ uri: productIcon }} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>
      <ZNKText numberOfLines={1} style={styles.title}>
        {title}
      </ZNKText>
      {subtitle ? (
        <ZNKText numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </ZNKText>
      ) : null}
    </View>
  </View>
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.s,
    backgroundColor: color.brandKarvelBlue,
  },
  icon: { width: 24, height: 24, marginRight: spacing.s },
  texts: { flex: 1 },
  title: { ...typography.title3, lineHeight: 24, color: color.uiLightPrimary },
  subtitle: { ...typography.uiTiny, color: color.uiBlueLight },
});
