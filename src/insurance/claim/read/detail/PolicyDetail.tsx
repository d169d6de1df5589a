import { StyleSheet, View } from 'react-native';
import { ClaimPart } from '@/insurance/claim/read/ClaimScroll';
import type { ClaimDetail } from '@/insurance/claim/read/claimRecords';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface PolicyDetailProps {
  policy: NonNullable<ClaimDetail['policyDetail']>;
  onPress: () => void;
}

/** The policy that a claim was made on. */
export const PolicyDetail = ({ policy, onPress }: PolicyDetailProps) => (
  <ClaimPart title={getText('ins_claim_detail_policy_detail')}>
    <ZNKCardView>
      <ZNKTouchableWrapper onPress={onPress}>
        <View style={styles.card}>
          <View style={styles.texts}>
            <ZNKText variant="title-3">{policy.productName}</ZNKText>
            <ZNKText variant="ui-small" ink="secondary">
              {policy.policyId}
            </ZNKText>
          </View>
          <ChevronRightIcon width={24} height={24} accentColor={color.brandKarvelBlue} />
        </View>
      </ZNKTouchableWrapper>
    </ZNKCardView>
  </ClaimPart>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xxs },
});
