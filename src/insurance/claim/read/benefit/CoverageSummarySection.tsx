import { StyleSheet, View } from 'react-native';
import { ReadMore } from '@/insurance/claim/ReadMore';
import { ClaimPart } from '@/insurance/claim/read/ClaimScroll';
import type { CoverageSummary } from '@/insurance/claim/read/claimRecords';
import { ExclusionList } from '@/insurance/plan-detail/ExclusionList';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import { BenefitHtml } from './BenefitHtml';

/** What a benefit covers, and what it leaves out. */
export function CoverageSummarySection({ coverageSummary }: { coverageSummary: CoverageSummary }) {
  const {
    benefitIcon,
    benefitName,
    benefitSubtitle,
    benefitDescriptionLess,
    benefitDescriptionMore,
    coverageNotCoveredLess = [],
    coverageNotCoveredMore = [],
  } = coverageSummary;
  return (
    <ClaimPart title={getText('ins_claim_benefit_detail_coverage_summary')}>
      <ZNKCardView style={styles.card}>
        <View style={styles.benefit}>
          {benefitIcon ? (
            <CdnImage source={{ uri: benefitIcon }} resizeMode="contain" style={styles.icon} />
          ) : null}
          <View style={styles.names}>
            <ZNKText variant="title-3">{benefitName}</ZNKText>
            <ZNKText variant="ui-small" ink="secondary">
              {benefitSubtitle}
            </ZNKText>
          </View>
        </View>
        <BenefitHtml>{benefitDescriptionLess}</BenefitHtml>
        <ReadMore testID="seeMoreCoverage">
          {benefitDescriptionMore ? <BenefitHtml>{benefitDescriptionMore}</BenefitHtml> : null}
        </ReadMore>
      </ZNKCardView>
      {coverageNotCoveredLess.length + coverageNotCoveredMore.length > 0 && (
        <ZNKCardView style={styles.card}>
          <ZNKText variant="title-3" accessibilityRole="header">
            {getText('ins_claim_benefit_detail_not_covered')}
          </ZNKText>
          <ExclusionList texts={coverageNotCoveredLess} />
          <ReadMore testID="seeMoreNotCovered">
            {coverageNotCoveredMore.length > 0 && <ExclusionList texts={coverageNotCoveredMore} />}
          </ReadMore>
        </ZNKCardView>
      )}
    </ClaimPart>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  card: { padding: spacing.m },
  benefit: { flexDirection: 'row', gap: spacing.s, marginBottom: spacing.xs },
  icon: { width: 24, height: 24 },
  names: { flex: 1, gap: spacing.xxs },
});
