import { StyleSheet, View } from 'react-native';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { useScaledImageSize } from '@/insurance/shared/useScaledImageSize';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

type PlanDetailBannerProps = Pick<
  InsurancePlanDetailData,
  'providerLogo' | 'planTitle' | 'planDescription'
>;

/** Names a plan and its insurer. */
export function PlanDetailBanner({
  providerLogo,
  planTitle,
  planDescription,
}: PlanDetailBannerProps) {
  const logoSize = useScaledImageSize(providerLogo, 30);
  return (
    <View style={styles.banner}>
      <CdnImage source={{ uri: providerLogo }} resizeMode="contain" style={logoSize} />
      <ZNKText style={styles.title}>{planTitle}</ZNKText>
      {planDescription ? <ZNKText style={styles.description}>{planDescription}</ZNKText> : null}
    </View>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingTop: spacing.xs,
    paddingBottom: spacing.m,
    backgroundColor: color.brandKarvelBlue,
  },
  title: {
    ...typography.uiBaseline,
    ...typography.weightBold,
    color: color.uiLightPrimary,
    marginTop: spacing.xs,
    textAlign: 'center',
  },
  description: { ...typography.uiTiny, color: color.uiLightPrimary, textAlign: 'center' },
});
