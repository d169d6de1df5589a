import { type ComponentProps, type Ref, useState } from 'react';
import { Animated, type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { InsurancePlanCard } from '@/insurance/shared/InsurancePlanCard';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { appResources } from '@/kits/znk/theme/appResources';
import { useLatest } from '@/platform/useLatest';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';

type CardProps = ComponentProps<typeof InsurancePlanCard>;

export interface PlanCardsProps
  extends Omit<CardProps, 'item'>,
    Omit<FlatListProps<InsurancePlan>, 'data' | 'renderItem'> {
  plans?: InsurancePlan[];
  ref?: Ref<FlatList<InsurancePlan>>;
}

const getKey = ({ planId }: InsurancePlan) => String(planId);

/** Plans below each other. All else that a list takes can be given too. */
export function PlanCards({
  plans,
  variant,
  onCoverageClick,
  onSelectPlanClick,
  ...list
}: PlanCardsProps) {
  const navigation = useNavigationCompat();
  const latest = useLatest({ navigation, onCoverageClick, onSelectPlanClick });
  // The same for good: a card is drawn anew only when its plan changes.
  const [handlers] = useState(() => {
    // A plan that is pressed while another one opens stays closed, so it doesn't count.
    const whileInFront =
      (name: 'onCoverageClick' | 'onSelectPlanClick') => (plan: InsurancePlan) => {
        if (latest.current.navigation.isFocused()) latest.current[name]?.(plan);
      };
    return {
      onCoverageClick: whileInFront('onCoverageClick'),
      onSelectPlanClick: whileInFront('onSelectPlanClick'),
    };
  });
  return (
    <Animated.FlatList
      contentContainerStyle={styles.content}
      initialNumToRender={4}
      {...list}
      data={plans}
      keyExtractor={getKey}
      renderItem={({ item }) => <InsurancePlanCard item={item} variant={variant} {...handlers} />}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: appResources.spacing.s } });
