import { StyleSheet } from 'react-native';
import type {
  CuratedPlanListV2Data,
  SumInsuredGroup,
} from '@/insurance/life-health/sum-insured/curatedPlans';
import { CardCarousel } from '@/insurance/shared/CardCarousel';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import { TermLifeCard } from './TermLifeCard';
import { TermLifePlanCard } from './TermLifePlanCard';
import { TermLifeSumSlider } from './TermLifeSumSlider';

interface TermLifePlanPickerProps {
  data: CuratedPlanListV2Data;
  /** That of the chosen group. */
  maximumCoverage?: SumInsuredGroup['key'];
  maximumCoverageValue?: CurrencyValue;
  /** That of the chosen plan. */
  activePlan?: InsurancePlan['planId'];
  onSelectPlan: (plan: InsurancePlan) => void;
  onChangeMaxCoverage: (key: string, keyValue?: CurrencyValue) => void;
}

/** Chooses how much is insured, and one of the plans for it. */
export function TermLifePlanPicker({
  data: { insurancePlanList: groups = [] },
  maximumCoverage,
  maximumCoverageValue,
  activePlan,
  onSelectPlan,
  onChangeMaxCoverage,
}: TermLifePlanPickerProps) {
  const release = (position: number) => {
    const group = groups.find(({ key }) => key === `${position + 1}00M`);
    if (group) onChangeMaxCoverage(group.key, group.keyValue);
  };
  return (
    <>
      <TermLifeCard>
        <TermLifeSumSlider
          groups={groups}
          chosenKey={maximumCoverage}
          amount={maximumCoverageValue}
          onRelease={release}
        />
      </TermLifeCard>
      <TermLifeCard title="ins_term_life_new_select_plan_label" style={styles.plans}>
        <CardCarousel
          data={groups.find(({ key }) => key === maximumCoverage)?.insurancePlans}
          height={200}
          itemWidth={0.4 * ZNKUtil.getScreenWidth()}
          renderItem={(plan) => (
            <TermLifePlanCard
              {...plan}
              active={plan.planId === activePlan}
              onSelectPlan={() => onSelectPlan(plan)}
            />
          )}
        />
      </TermLifeCard>
    </>
  );
}

/** The cards run on to the edge of the screen. */
const styles = StyleSheet.create({ plans: { paddingRight: 0 } });
