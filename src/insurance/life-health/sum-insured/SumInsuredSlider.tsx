import { type ComponentProps, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { SumInsuredGroup } from './curatedPlans';
import { StepSlider } from './StepSlider';

interface SumInsuredSliderProps {
  title: TextKey;
  /** The first stop stands for the first of them, and so on. */
  groups: readonly SumInsuredGroup[];
  /** That of the chosen group. */
  chosenKey?: string;
  /** In place of the amount that follows the thumb. */
  amount?: CurrencyValue;
  /** How many stops there are, if not as many as groups. Those without a group can't be chosen. */
  stopCount?: number;
  numberOfPoints?: number;
  labels: readonly string[];
  /** Called with the stop at which the thumb was let go. */
  onRelease: (position: number) => void;
  smartKeys?: Pick<ComponentProps<typeof StepSlider>, 'smartKey' | 'thumbSmartKey'>;
}

const lifeKeys = {
  smartKey: 'ins_life_plan_list_sum_insured_slider',
  thumbSmartKey: 'ins_life_plan_list_sum_insured_slider_thumb',
};

const { format } = currencyValueFormatter;

/** Chooses how much is insured, with the amount above the slider. */
export function SumInsuredSlider({
  title,
  groups,
  chosenKey,
  amount,
  stopCount = groups.length,
  onRelease,
  smartKeys = lifeKeys,
  ...slider
}: SumInsuredSliderProps) {
  const chosen = groups.findIndex(({ key }) => key === chosenKey);
  const [passed, setPassed] = useState<number>();
  const shown = groups[passed ?? chosen] ?? groups[chosen];
  // The same while the thumb moves, so that nothing is drawn but the amount.
  const describe = useCallback(
    (position: number) => format(groups[position]?.keyValue) || undefined,
    [groups],
  );
  const release = useCallback(
    (position: number) => {
      setPassed(undefined);
      onRelease(position);
    },
    [onRelease],
  );
  return (
    <View>
      <View style={styles.row}>
        <ZNKText variant="title-3" style={styles.title}>
          {getText(title)}
        </ZNKText>
        <ZNKText variant="title-3" style={styles.amount}>
          {format(amount ?? shown?.keyValue)}
        </ZNKText>
      </View>
      <StepSlider
        {...slider}
        {...smartKeys}
        value={chosen}
        step={1}
        minimumValue={0}
        maximumValue={stopCount - 1}
        accessibilityLabel={getText(title)}
        describeValue={describe}
        onValueChange={setPassed}
        onSlidingComplete={release}
      />
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  title: { flexShrink: 1, color: color.uiDarkNeutral },
  amount: { color: color.uiDarkNeutral },
});
