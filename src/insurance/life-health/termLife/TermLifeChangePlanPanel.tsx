import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '@/insurance/life-health/ChoiceMark';
import {
  fetchInsurancePlansV2,
  type SumInsuredGroup,
} from '@/insurance/life-health/sum-insured/curatedPlans';
import type { TermLifeDetailTracking } from '@/insurance/life-health/termLife/TermLifeDetailTracking';
import { getPlansRequest } from '@/insurance/life-health/termLife/termLifeForm';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceSpecTermLife } from '@/insurance/shared/insuranceSpecs';
import { ZNKButton, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { useLoad } from '@/shared/pageState/useLoad';
import { demandContent } from '@/shared/queries/noContent';
import { QueryPage } from '@/shared/queries/QueryPage';
import { TermLifeSumSlider } from './TermLifeSumSlider';

interface TermLifeChangePlanPanelProps {
  /** The key of the chosen sum. */
  maximumCoverage: string;
  maximumCoverageValue?: CurrencyValue;
  planDate?: YearMonthDay;
  planOccupation?: InsuranceSpecTermLife['termLifeOccupation'];
  /** The plan that the page has chosen. */
  activePlan?: InsurancePlan;
  /** Called with what is to be saved. */
  onSelectPlan: (plan: InsurancePlan, key: string) => void;
  onChangeMaxCoverage: (key: string, keyValue?: CurrencyValue) => void;
  tracking: TermLifeDetailTracking;
}

/** Lets the customer look for another sum and another plan, at the prices for the insured person. */
export function TermLifeChangePlanPanel({
  maximumCoverage,
  planDate,
  planOccupation,
  ...choice
}: TermLifeChangePlanPanelProps) {
  const fetchPlans = useInsuranceRequest(fetchInsurancePlansV2);
  const { trigger, result, error, isLoading, retry } = useLoad(
    async (person: InsuranceSpecTermLife) =>
      demandContent(await fetchPlans(getPlansRequest(person))),
  );
  useEffect(() => {
    trigger({ dateOfBirth: planDate, termLifeOccupation: planOccupation, maximumCoverage });
  }, [trigger, planDate, planOccupation, maximumCoverage]);

  return (
    <QueryPage queries={[{ data: result, error, isFetching: isLoading, refetch: retry }]}>
      {({ insurancePlanList = [] }) => (
        <PlanChoice {...choice} groups={insurancePlanList} maximumCoverage={maximumCoverage} />
      )}
    </QueryPage>
  );
}

type PlanChoiceProps = Omit<TermLifeChangePlanPanelProps, 'planDate' | 'planOccupation'> & {
  groups: SumInsuredGroup[];
};

const { format } = currencyValueFormatter;

function PlanChoice({
  groups,
  maximumCoverage,
  maximumCoverageValue,
  activePlan,
  onSelectPlan,
  onChangeMaxCoverage,
  tracking,
}: PlanChoiceProps) {
  /** Counts for its own sum only. With another sum the page chooses first. */
  const [picked, setPicked] = useState<{ plan?: InsurancePlan; key: string }>();
  const wanted = picked?.key === maximumCoverage ? picked.plan : activePlan;
  const plans = groups.find(({ key }) => key === maximumCoverage)?.insurancePlans ?? [];
  // That of the page may have the price of another person.
  const chosen = wanted && (plans.find(({ planId }) => planId === wanted.planId) ?? wanted);

  const release = (position: number) => {
    tracking.trackClickCoverageAmount(position);
    const group = groups[position];
    setPicked(group ? undefined : { key: maximumCoverage });
    if (group) onChangeMaxCoverage(group.key, group.keyValue);
  };
  const pick = (plan: InsurancePlan) => {
    tracking.trackClickSelectPlan(plan, maximumCoverageValue);
    setPicked({ plan, key: maximumCoverage });
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <TermLifeSumSlider
          groups={groups}
          chosenKey={maximumCoverage}
          amount={maximumCoverageValue}
          onRelease={release}
        />
        <ZNKText variant="title-3">
          {getText('ins_term_life_new_change_plan_selection_title')}
        </ZNKText>
        <View accessibilityRole="radiogroup" style={styles.plans}>
          {plans.map((plan, index) => (
            <PlanRow
              // biome-ignore lint/suspicious/noArrayIndexKey: a plan is its place.
              key={index}
              plan={plan}
              isChosen={plan.planId === chosen?.planId}
              onPress={() => pick(plan)}
            />
          ))}
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }]}>
        {chosen && (
          <View style={styles.row}>
            <ZNKText variant="ui-small" numberOfLines={1} style={[styles.bold, styles.name]}>
              {getText('ins_term_life_new_change_plan_premi_year')}
            </ZNKText>
            <ZNKText variant="ui-small" numberOfLines={1} style={[styles.bold, styles.premium]}>
              {format(chosen.price)}
            </ZNKText>
          </View>
        )}
        <ZNKButton
          variant={ZNKButton.VARIANT.PRIMARY}
          text={getText('ins_term_life_new_change_plan_save_label')}
          disabled={!chosen}
          onPress={() => chosen && onSelectPlan(chosen, maximumCoverage)}
        />
      </View>
    </>
  );
}

interface PlanRowProps {
  plan: InsurancePlan;
  isChosen: boolean;
  onPress: () => void;
}

const PlanRow = ({ plan: { planName, price }, isChosen, onPress }: PlanRowProps) => (
  <ZNKTouchableWrapper
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
  >
    <View style={[styles.row, styles.plan, isChosen && styles.chosenPlan]}>
      <ChoiceMark isChosen={isChosen} />
      <ZNKText variant="ui-small" style={[styles.name, isChosen && styles.chosenText]}>
        {planName}
      </ZNKText>
      <ZNKText
        variant="ui-small"
        numberOfLines={1}
        style={[styles.bold, styles.price, isChosen && styles.chosenText]}
      >
        {format(price) && getText('ins_term_life_new_price_year', { price: format(price) })}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  content: { gap: spacing.m, padding: spacing.m },
  plans: { gap: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  plan: {
    padding: spacing.s,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    borderColor: color.uiLightNeutral,
    backgroundColor: color.uiLightNeutral,
  },
  chosenPlan: { borderColor: color.uiBlueSecondary },
  name: { flex: 1, color: color.uiDarkNeutral },
  bold: typography.weightBold,
  price: { textAlign: 'right' },
  premium: { textAlign: 'right', color: color.uiOrangePrimary },
  chosenText: { color: color.uiBlueSecondary },
  footer: {
    gap: spacing.s,
    padding: spacing.m,
    borderTopWidth: border.width.thin,
    borderTopColor: color.uiLightNeutral,
    backgroundColor: color.uiLightPrimary,
  },
});
