import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '@/insurance/life-health/ChoiceMark';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

interface TermLifePlanCardProps extends Pick<InsurancePlan, 'planName' | 'price'> {
  active: boolean;
  onSelectPlan: () => void;
}

/** One of the plans that stand side by side. It fills its place. */
export function TermLifePlanCard({ planName, price, active, onSelectPlan }: TermLifePlanCardProps) {
  const number = currencyValueFormatter.format(price);
  return (
    <ZNKTouchableWrapper
      accessibilityRole="radio"
      accessibilityState={{ checked: active }}
      onPress={onSelectPlan}
    >
      <View style={[styles.card, active && styles.activeCard]}>
        <ChoiceMark isChosen={active} />
        <ZNKText
          variant="ui-small"
          numberOfLines={5}
          style={[styles.name, active && styles.activeText]}
        >
          {planName}
        </ZNKText>
        <ZNKText variant="ui-tiny" style={[styles.price, active && styles.activeText]}>
          {number &&
            getText('ins_term_life_new_price_year', {
              price: getText('ins_fwd_life_plan_card_price_num', { number }),
            })}
        </ZNKText>
      </View>
    </ZNKTouchableWrapper>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: spacing.xs,
    padding: spacing.s,
    overflow: 'hidden',
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    borderColor: color.uiDarkSecondary,
    backgroundColor: color.uiLightPrimary,
  },
  activeCard: { borderColor: color.uiBlueSecondary },
  name: { ...typography.weightMedium, flexShrink: 1 },
  price: { marginTop: 'auto', color: color.uiDarkSecondary },
  activeText: { color: color.uiBlueSecondary },
});
