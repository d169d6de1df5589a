import { type ComponentProps, type Ref, useState } from 'react';
import { Animated, type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { InsurancePlanCard } from '@/insurance/shared/InsurancePlanCard';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { appResources } from '@/kits/znk/theme/appResources';
import { useLatest } from '@/platform/useLatest';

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
  const latest = useLatest({ onCoverageClick, onSelectPlanClick });
  // The same for good: a card is drawn anew only when its plan changes.
  const [handlers] = useState(() => ({
    onCoverageClick: (plan: InsurancePlan) => latest.current.onCoverageClick(plan),
    onSelectPlanClick: (plan: InsurancePlan) => latest.current.onSelectPlanClick?.(plan),
  }));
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
