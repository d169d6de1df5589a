import { memo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type {
  InsurancePlanCoverage,
  InsurancePlanCoverageBenefit,
  InsurancePlanMoreBenefit,
} from '@/insurance/shared/insurancePlanDetail';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { CoverageBenefitItem } from './CoverageBenefitItem';
import { CoverageMoreBenefitItem } from './CoverageMoreBenefitItem';
import { ReadMoreToggle } from './ReadMoreToggle';

interface PlanCoverageSectionProps
  extends Pick<InsurancePlanCoverage, 'coverageNotCoveredLess' | 'coverageNotCoveredMore'> {
  type: InsurancePlanCoverage['coverageType'];
  name: InsurancePlanCoverage['coverageName'];
  benefitList: InsurancePlanCoverage['coverageBenefitList'];
  onOpenMoreCoverageLink: (url: string) => void;
}

/** A card with some benefits of a plan, and what they leave out. */
export const PlanCoverageSection = memo(function PlanCoverageSection({
  type,
  name,
  benefitList,
  coverageNotCoveredLess,
  coverageNotCoveredMore,
  onOpenMoreCoverageLink,
}: PlanCoverageSectionProps) {
  return (
    <ZNKCardView style={styles.card}>
      {name ? (
        <View style={styles.header}>
          <ShieldIcon accentColor={color.uiBluePrimary} />
          <ZNKText variant="title-2" style={styles.name}>
            {name}
          </ZNKText>
        </View>
      ) : null}
      <FlatList<InsurancePlanCoverageBenefit | InsurancePlanMoreBenefit>
        data={benefitList}
        keyExtractor={flatListKeyExtractor}
        renderItem={({ item }) =>
          type === 'MORE_BENEFITS' ? (
            <CoverageMoreBenefitItem
              item={item as InsurancePlanMoreBenefit}
              onOpenMoreCoverageLink={onOpenMoreCoverageLink}
            />
          ) : (
            <CoverageBenefitItem item={item as InsurancePlanCoverageBenefit} />
          )
        }
      />
      {coverageNotCoveredLess?.length ? (
        <NotCovered always={coverageNotCoveredLess} more={coverageNotCoveredMore} />
      ) : null}
    </ZNKCardView>
  );
});

interface NotCoveredProps {
  always: string[];
  /** Folded away at first. */
  more?: string[];
}

function NotCovered({ always, more }: NotCoveredProps) {
  const [isMoreShown, setIsMoreShown] = useState(false);
  return (
    <View style={styles.notCovered}>
      <ZNKText smartKey="ins_plan_detail_coverage_not_covered" variant="title-3" />
      <Exclusions texts={always} />
      {more?.length ? (
        <>
          {isMoreShown && <Exclusions texts={more} />}
          <ReadMoreToggle isOpen={isMoreShown} onToggle={setIsMoreShown} />
        </>
      ) : null}
    </View>
  );
}

const Exclusions = ({ texts }: { texts: string[] }) => (
  <FlatList
    data={texts}
    keyExtractor={(_text, index) => String(index)}
    renderItem={({ item }) => (
      <View style={styles.exclusion}>
        <View style={styles.exclusionIcon}>
          <CloseIcon width={16} height={16} accentColor={color.uiYellowDark} />
        </View>
        <ZNKText style={styles.exclusionText}>{item}</ZNKText>
      </View>
    )}
  />
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: { borderRadius: 0, marginBottom: spacing.m },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
  },
  name: { flex: 1 },
  notCovered: { padding: spacing.m, backgroundColor: color.uiYellowLight },
  exclusion: { flexDirection: 'row', gap: spacing.xs, marginTop: spacing.xs },
  /** On the line of the first words. */
  exclusionIcon: { paddingTop: 2 },
  exclusionText: {
    ...typography.uiTiny,
    lineHeight: 20,
    color: color.uiDarkSecondary,
    flex: 1,
  },
});
