import { StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import type { ClaimFormPage } from './claimFormRecords';

interface BenefitSummaryProps {
  page: ClaimFormPage;
  onChange: () => void;
  onSeeDocuments: () => void;
}

/** What the claim is for. */
export function BenefitSummary({ page, onChange, onSeeDocuments }: BenefitSummaryProps) {
  const { benefitName, benefitIcon, benefitDescription } = page;
  return (
    <View style={styles.summary}>
      <View style={styles.heading}>
        <ZNKText variant="title-3" accessibilityRole="header" style={styles.title}>
          {getText('ins_claim_form_selected_benefit')}
        </ZNKText>
        <ZNKTouchableWrapper hitSlop={spacing.s} onPress={onChange}>
          <View style={styles.change}>
            <ZNKText variant="ui-small" style={styles.link}>
              {getText('ins_claim_form_change_benefit')}
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
      </View>
      <ZNKCardView style={styles.card}>
        <View style={styles.benefit}>
          {benefitIcon ? (
            <CdnImage source={{ uri: benefitIcon }} resizeMode="contain" style={styles.icon} />
          ) : null}
          <View style={styles.texts}>
            <ZNKText style={styles.name}>{benefitName}</ZNKText>
            <ZNKText variant="ui-small" ink="secondary" numberOfLines={2}>
              {benefitDescription}
            </ZNKText>
          </View>
        </View>
        <ZNKTouchableWrapper onPress={onSeeDocuments}>
          <View style={styles.footer}>
            <ZNKText variant="ui-small" style={styles.link}>
              {getText('ins_claim_form_see_required_doc')}
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
      </ZNKCardView>
    </View>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  summary: { gap: spacing.s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  title: { flex: 1 },
  change: { flexShrink: 1 },
  link: { ...typography.weightMedium, color: color.brandKarvelBlue },
  card: { overflow: 'hidden' },
  benefit: { flexDirection: 'row', gap: spacing.s, padding: spacing.m },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: spacing.xxs },
  name: { ...typography.uiBaseline, ...typography.weightMedium, color: color.uiDarkPrimary },
  footer: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderTopWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
});
