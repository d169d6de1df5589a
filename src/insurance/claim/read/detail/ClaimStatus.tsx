import { StyleSheet, View } from 'react-native';
import type { ClaimDetail } from '@/insurance/claim/read/claimRecords';
import { ZNKBadge, ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface ClaimStatusProps {
  status: ClaimDetail['status'];
  onSeeProgress: () => void;
}

/** How a claim stands, and the way to how it came there. */
export const ClaimStatus = ({ status, onSeeProgress }: ClaimStatusProps) => (
  <ZNKCardView style={styles.card}>
    <ZNKText variant="ui-tiny" ink="secondary">
      {getText('ins_claim_detail_claim_status')}
    </ZNKText>
    <View style={styles.row}>
      {status?.text ? <ZNKBadge label={status.text} variant={status.type} /> : <View />}
      <ZNKTouchableWrapper hitSlop={spacing.s} onPress={onSeeProgress}>
        <View style={styles.progress}>
          <ZNKText variant="ui-small" style={styles.link}>
            {getText('ins_claim_detail_see_progress')}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </View>
  </ZNKCardView>
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { gap: spacing.xs, padding: spacing.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  progress: { flexShrink: 1 },
  link: { ...typography.weightBold, color: color.brandKarvelBlue },
});
