import { StyleSheet, View } from 'react-native';
import { ClaimPart } from '@/insurance/claim/read/ClaimScroll';
import type { ClaimBenefitDetail } from '@/insurance/claim/read/claimRecords';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

/** The papers that a claim needs. */
export const RequiredDocumentList = ({
  requiredDocuments = [],
}: Pick<ClaimBenefitDetail, 'requiredDocuments'>) =>
  requiredDocuments.length > 0 && (
    <ClaimPart title={getText('ins_claim_benefit_detail_required_doc')}>
      <ZNKCardView style={styles.card}>
        {requiredDocuments.map(({ title, subtitle = [] }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a document is known by its number.
          <View key={index} style={styles.row}>
            <ZNKText variant="ui-small" style={styles.number}>{`${index + 1}.`}</ZNKText>
            <View style={styles.texts}>
              <ZNKText variant="ui-small">{title}</ZNKText>
              {subtitle.map((line, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same.
                <ZNKText key={place} variant="ui-tiny" ink="secondary">
                  {line}
                </ZNKText>
              ))}
            </View>
          </View>
        ))}
      </ZNKCardView>
    </ClaimPart>
  );

const { spacing } = appResources;

const styles = StyleSheet.create({
  card: { gap: spacing.s, padding: spacing.m },
  row: { flexDirection: 'row', gap: spacing.xxs },
  number: { minWidth: 16 },
  texts: { flex: 1, gap: spacing.xxs },
});
