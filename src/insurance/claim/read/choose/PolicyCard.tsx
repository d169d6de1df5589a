import { StyleSheet, View } from 'react-native';
import type { ClaimablePolicy } from '@/insurance/claim/read/claimRecords';
import { CardPressArea } from '@/insurance/shared/CardPressArea';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';

interface PolicyCardProps {
  policy: ClaimablePolicy;
  onPress: (policy: ClaimablePolicy) => void;
}

/** A policy that a claim can be made on. */
export function PolicyCard({ policy, onPress }: PolicyCardProps) {
  const { policyId, productIcon, productName, description = [] } = policy;
  return (
    <ZNKCardView>
      <CardPressArea onPress={() => onPress(policy)}>
        <View style={styles.card}>
          <View style={styles.header}>
            <CdnImage source={{ uri: productIcon }} resizeMode="contain" style={styles.icon} />
            <ZNKText variant="ui-small" style={styles.number}>
              {getText('ins_claim_select_policy_policy_id')}
              <ZNKText variant="ui-small" style={styles.policyId}>
                {policyId}
              </ZNKText>
            </ZNKText>
          </View>
          <ZNKText variant="title-3">{productName}</ZNKText>
          {description.map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same.
            <ZNKText key={index} variant="ui-tiny" ink="secondary">
              {line}
            </ZNKText>
          ))}
        </View>
      </CardPressArea>
    </ZNKCardView>
  );
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { gap: spacing.xxs, padding: spacing.m },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    marginBottom: spacing.xxs,
  },
  icon: { width: 24, height: 24 },
  number: { flex: 1 },
  policyId: typography.weightMedium,
});
