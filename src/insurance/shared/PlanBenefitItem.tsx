import { StyleSheet, View } from 'react-native';
import { ZNKHtmlText, ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { PlanBenefit } from './insurancePlan';

export const PlanBenefitItem = ({ item }: { item: PlanBenefit }) => (
  <View style={styles.row}>
    <ZNKImage source={{ uri: item.benefitLogo }} resizeMode="contain" style={styles.logo} />
    <View style={styles.texts}>
      <ZNKText smartKey="plan_benefit_item_title" style={styles.title}>
        {item.benefitTitle ?? ''}
      </ZNKText>
      <ZNKHtmlText
        testID="plan_benefit_item_description"
        htmlText={item.benefitSubtitle}
        style={styles.subtitle}
        htmlStyles={htmlStyles}
      />
    </View>
  </View>
);

const { color, spacing, typography } = appResources;

const htmlStyles = { b: typography.weightMedium };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: spacing.s },
  logo: { width: 24, height: 24, marginRight: spacing.xs },
  texts: { flex: 1 },
  title: { ...typography.uiTiny, ...typography.weightMedium, color: color.uiDarkPrimary },
  subtitle: { ...typography.captionMicro, color: color.uiDarkSecondary },
});
