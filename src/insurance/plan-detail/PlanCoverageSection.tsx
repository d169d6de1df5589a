import { memo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type {
  InsurancePlanCoverage,
  InsurancePlanCoverageBenefit,
  InsurancePlanMoreBenefit,
} from '@/insurance/shared/insurancePlanDetail';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { CoverageBenefitItem } from './CoverageBenefitItem';
import { CoverageMoreBenefitItem } from './CoverageMoreBenefitItem';
import { ExclusionList } from './ExclusionList';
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
      <ExclusionList texts={always} />
      {more?.length ? (
        <>
          {isMoreShown && <ExclusionList texts={more} />}
          <ReadMoreToggle isOpen={isMoreShown} onToggle={setIsMoreShown} />
        </>
      ) : null}
    </View>
  );
}

const { color, spacing } = appResources;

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
});
