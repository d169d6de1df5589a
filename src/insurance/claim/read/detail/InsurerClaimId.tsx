import { StyleSheet, View } from 'react-native';
import { ClaimPart } from '@/insurance/claim/read/ClaimScroll';
import { CopyIcon } from '@/kits/common/pictures/CopyIcon';
import { ZNKCardView, ZNKSnackbarContainer, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { copyToClipboard } from '@/platform/clipboard';

interface InsurerClaimIdProps {
  title?: string;
  /** Missing until the insurer has given it. */
  providerClaimId?: string;
}

/** The number by which the insurer knows a claim. */
export const InsurerClaimId = ({ title, providerClaimId }: InsurerClaimIdProps) => (
  <ClaimPart title={title}>
    <ZNKCardView style={styles.card}>
      {providerClaimId ? (
        <View style={styles.row}>
          <ZNKText variant="title-3" style={styles.id}>
            {providerClaimId}
          </ZNKText>
          <ZNKTouchableWrapper
            accessibilityLabel={providerClaimId}
            hitSlop={spacing.s}
            onPress={() => copyToClipboard(providerClaimId, sayCopied)}
          >
            <View>
              <CopyIcon width={20} height={20} accentColor={color.brandKarvelBlue} />
            </View>
          </ZNKTouchableWrapper>
        </View>
      ) : (
        <ZNKText variant="ui-small">{getText('ins_claim_detail_generating')}</ZNKText>
      )}
      <ZNKText variant="ui-tiny" ink="secondary">
        {getText(
          providerClaimId
            ? 'ins_claim_detail_insurer_claim_id_desc'
            : 'ins_claim_detail_generating_insurer_claim_id_desc',
        )}
      </ZNKText>
    </ZNKCardView>
  </ClaimPart>
);

const sayCopied = () =>
  ZNKSnackbarContainer.show({
    message: getText('ins_claim_detail_success_copy_claim_id'),
    variant: 'POSITIVE',
    position: 'bottom',
    duration: 3000,
  });

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  card: { gap: spacing.xxs, padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  id: { flex: 1 },
});
